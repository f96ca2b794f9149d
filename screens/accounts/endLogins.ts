import type { Reply } from '@/api';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';

const unknownLogin = [4, 5];

/** Sends what ends every login of the account: where this one has ended, only the reply was lost. */
export const endLogins = (key: string, send: (how: Quietly) => Promise<Reply<unknown>>) =>
  makeSure({
    key,
    send,
    isDone: async () => {
      const how = { silent: unknownLogin };
      const { state } = await HttpClient.get('userPersonalCenter/getPersonalInfo', {}, how);
      return state === 200 ? false : unknownLogin.includes(state) || undefined;
    },
  });
