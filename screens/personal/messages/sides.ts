import { messageTypes } from '@/api/personal/messages';

const { order, inStation, interaction, system, chat, product } = messageTypes;

type Side = {
  /** In which roles the reader gets messages and chats. */
  roles: number[];
  /** The categories that have a count, and those that "已读" marks. */
  counted: number[];
  all: number[];
};

const customer: Side = {
  roles: [0, 1, 3, 4, 6],
  counted: [order, inStation, interaction, system],
  all: [order, inStation, interaction, system, chat],
};

const station: Side = {
  roles: [5],
  counted: [order, system, product],
  all: [order, system, chat, product],
};

export const isCustomers = (source: string | undefined) => source === 'my';

export const sideOf = (source: string | undefined) => (isCustomers(source) ? customer : station);
