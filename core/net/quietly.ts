let underWay = 0;
const hushed = new WeakSet<object>();

async function quietly<Answer extends object>(read: () => Promise<Answer>) {
  underWay++;
  try {
    const reply = await read();
    hushed.add(reply);
    return reply;
  } finally {
    underWay--;
  }
}

/** When `quiet`, nobody is told of the failure that this reading ends with. */
export const quietlyIf = <Answer extends object>(quiet: boolean, read: () => Promise<Answer>) =>
  quiet ? quietly(read) : read();

/** Tells of a failed reply, once it's known whether a quiet reading ends with it. */
export function unlessQuiet(reply: object, tell: () => void) {
  if (underWay > 0) setTimeout(() => hushed.has(reply) || tell());
  else tell();
}
