/*
 * Follows talks between a customer and a driver: one shared talk, separators, unread counts and
 * hiding. Each test makes its own town, so no messages carry over.
 */
import { roles } from '@/api/common/roles';
import { createTown } from '@/sandbox/town';
import { minute } from '../time';
import { chatsOf, contact, conversation, endChat, openChat, sendMessage, userParty } from './chats';

const customer = userParty('a');
const driver = userParty('b', roles.driver);

test('both sides share one talk, with separators after quiet minutes', () => {
  const town = createTown();
  const chat = openChat(town, customer, driver);
  sendMessage(town, chat, customer, '到哪了？');
  // Opened from the driver's side, this must find the same talk, not begin a second.
  const answer = sendMessage(town, openChat(town, driver, customer), driver, '快到了');
  town.moveClock(5 * minute);
  sendMessage(town, chat, driver, '到楼下了');

  const read = (from?: number) =>
    conversation(chat, customer, from).map(({ userChatDetailDto: message }) =>
      message ? `${message.selfSend}${message.messageContent}` : '—',
    );
  expect(read()).toEqual(['—', '1到哪了？', '0快到了', '—', '0到楼下了']);
  // Reading from a given message leaves out the separator right before it.
  expect(read(Number(answer))).toEqual(['0快到了', '—', '0到楼下了']);
  expect(contact(town, customer, driver).notReadMessageNum).toBe(2);
  // The role is part of who somebody is: "b" as a customer is another party, with an empty talk.
  expect(contact(town, customer, userParty('b')).notReadMessageNum).toBe(0);
});

test('an ended talk is hidden from that side until a new message', () => {
  const town = createTown();
  const chat = openChat(town, customer, driver);
  sendMessage(town, chat, driver, '已送达');
  endChat(chat, customer);
  expect([chatsOf(town, [customer]).length, chatsOf(town, [driver]).length]).toEqual([0, 1]);
  sendMessage(town, chat, driver, '麻烦给个好评');
  expect(chatsOf(town, [customer])).toHaveLength(1);
});
