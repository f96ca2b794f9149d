import type { Method, Operation } from '@/api/operation';
import type { Person } from '@/sandbox/books/people';
import type { Town } from '@/sandbox/town';

type InQuery<Value> = Value extends string
  ? Value
  : Value extends number | boolean
    ? `${Value}`
    : Value extends readonly (infer Element)[]
      ? Element extends object
        ? { [Field in keyof Element]: InQuery<Element[Field]> }[] | undefined
        : string
      : Value;

type Declared = Operation<Method, unknown, unknown, number>;
type Types<Op extends Declared> = NonNullable<Op['types']>;

/**
 * What a handler reads. A body arrives as it was sent. In a query every value is text, so numbers are
 * read with `Number(…)`; plain lists come joined by commas, and an empty list of records not at all.
 * A parameter inside the path is text too.
 */
export type Received<Op extends Declared> = {
  GET: { [Field in keyof Types<Op>['params']]: InQuery<Types<Op>['params'][Field]> };
  POST: Types<Op>['params'];
}[Op['methods'][number]];

export type Call<Params = unknown> = {
  params: Params;
  /**
   * Who is signed in, if anyone; `signedIn(call)` insists on it. Reading it refuses a call whose
   * token has expired, which would otherwise be answered as a stranger's.
   */
  readonly user?: Person;
  headers: Record<string, string | undefined>;
  /** Words the reply's message, where a screen shows it; it says "成功" otherwise. */
  say: (message: string) => void;
};

type Handler<Op extends Declared> = (town: Town, call: Call<Received<Op>>) => Types<Op>['data'];

/** The handlers of one area of the contract: `Handlers<typeof area>`. */
export type Handlers<Area extends Record<string, Declared>> = {
  [P in keyof Area]: Handler<Area[P]>;
};

export class Refusal extends Error {
  constructor(
    readonly state: number,
    message: string,
  ) {
    super(message);
  }
}

/** Ends the call with another state than success. Check first, change the town after. */
export function refuse(state: number, message: string): never {
  throw new Refusal(state, message);
}

/** The person who is signed in; without one the call is refused. */
export const signedIn = ({ user }: Call): Person => user ?? refuse(4, '请先登录');
