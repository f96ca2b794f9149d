import { HttpClient } from './HttpClient';

const quietly = { silent: [400] };

/** Nothing but the server's taking it shows a password; undefined when no answer came. */
const wasTaken = ({ state }: { state: number }) => (state === 0 ? undefined : state === 200);

export const isLoginPassword = async (userAccount: string, userPassword: string) =>
  wasTaken(await HttpClient.post('user/userLogin', { userAccount, userPassword }, quietly));

/** Changes it into itself, which needs the right one. */
export const isPayPassword = async (password: string) =>
  wasTaken(
    await HttpClient.post(
      'userPersonalCenter/updatePayPassword',
      { userOldPayPassword: password, userNewPayPassword: password },
      quietly,
    ),
  );
