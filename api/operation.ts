export type Method = 'GET' | 'POST';

type Options = {
  /**
   * Whether the call carries the signature fields. With 'either' the server takes both, and a call
   * that goes without says `{ signed: false }`.
   */
  signed?: boolean | 'either';
  /** States that the screen reports itself, such as 819, so that the client stays silent. */
  silent?: readonly number[];
  /** Pictures travel, which may take two minutes. */
  pictures?: boolean;
  /** The body is the empty text in place of a record. */
  emptyBody?: boolean;
};

/**
 * One operation of the server: how it is called, and the types of what is sent and answered.
 * A path that ends in `/:name` carries that parameter as its last segment.
 */
export type Operation<Verb extends Method, Params, Data, State extends number = never> = Options & {
  methods: readonly Verb[];
  changes: boolean;
  /** What a success without data reads as, or `notLoaded`. */
  absent: unknown;
  /** Only types; nothing at run time. `state`: refusals that only this operation's screen acts on. */
  types?: { params: Params; data: Data; state: State };
};

/**
 * A success without data counts as no usable reply. Only for what may be asked again: an action has
 * happened all the same, so the fields of its reply are optional instead.
 */
export const notLoaded = Symbol('notLoaded');

type Absent<Data> = { absent: Data | typeof notLoaded };

/** Absent data reads as an empty record; where that is no `Data`, the declaration must say more. */
type Declaration<Data> = None extends Data
  ? [options?: Options & Partial<Absent<Data>>]
  : [options: Options & Absent<Data>];

const declare =
  <Verb extends Method>(changes: boolean, ...methods: Verb[]) =>
  <Params, Data, State extends number = never>(
    ...[options]: Declaration<Data>
  ): Operation<Verb, Params, Data, State> => ({
    changes,
    methods,
    signed: true,
    absent: {},
    ...options,
  });

const verbs = (changes: boolean) => ({
  get: declare(changes, 'GET'),
  post: declare(changes, 'POST'),
  /** One path that the server answers under both methods. */
  getOrPost: declare(changes, 'GET', 'POST'),
});

/**
 * Leaves what screens show as it was, whatever the server notes besides: a visit, a position, a code
 * that it sends.
 */
export const read = verbs(false);

/** Once it was sent, the screens that were read before it read again as they are returned to. */
export const change = verbs(true);

/** Operations that take nothing. */
export type None = Record<never, never>;

/** `a/b/:id` is `a/b/` and the parameter `id`. */
export function splitPath(path: string) {
  const [fixed = '', parameter] = path.split(':');
  return { fixed, parameter };
}
