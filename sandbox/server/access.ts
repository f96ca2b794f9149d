import type { IncomingMessage } from 'node:http';

const loopback = /^(localhost|\[?::1\]?|(::ffff:)?127(\.\d+){3})$/;

const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).hostname : '');

/** No other site's page asks: it is one of this server or of this machine, or no page at all. */
export function isOwnPage({ headers: { origin, host } }: IncomingMessage) {
  return origin === undefined || origin === `http://${host}` || loopback.test(hostOf(origin));
}

/** The name counts too: a stranger's site can let its own name point here. */
export const isThisMachine = ({ headers, socket }: IncomingMessage) =>
  loopback.test(socket.remoteAddress ?? '') && loopback.test(hostOf(`http://${headers.host}`));
