let underWay = 0;
/** The reply that came last. */
let latest: object | undefined;
const hushed = new WeakSet<object>();

async function quietly<Answer>(read: () => Promise<Answer>) {
  underWay++;
  try {
    return await read();
  } finally {
    underWay--;
    // The one that it ends with, also where the loader has made another of it.
    if (latest) hushed.add(latest);
  }
}

/** When `quiet`, nobody is told of the failure that this reading ends with. */
export const quietlyIf = <Answer>(quiet: boolean, read: () => Promise<Answer>) =>
  quiet ? quietly(read) : read();

/**
 * Tells of a failed reply, once it's known whether a quiet reading ends with it; at once where it's
 * the login that has ended.
 */
export function unlessQuiet(reply: { state: number }, tell: () => void) {
  latest = reply;
  const needsLogin = [4, 5, 808].includes(reply.state);
  if (underWay > 0 && !needsLogin) setTimeout(() => hushed.has(reply) || tell());
  else tell();
}
