export type Method = 'GET' | 'POST';

type Effect = 'none' | 'change' | 'contested';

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
  /** The body is the empty text in place of a record, so the call goes unsigned. */
  emptyBody?: boolean;
};

/**
 * One operation of the server: how it is called, and the types of what is sent and answered.
 * A path that ends in `/:name` carries that parameter as its last segment.
 */
export type Operation<Verb extends Method, Params, Data, State extends number = never> = Options & {
  methods: readonly Verb[];
  effect: Effect;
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
  <Verb extends Method>(effect: Effect, ...methods: Verb[]) =>
  <Params, Data, State extends number = never>(
    ...[options]: Declaration<Data>
  ): Operation<Verb, Params, Data, State> => ({
    effect,
    methods,
    signed: !options?.emptyBody,
    absent: {},
    ...options,
  });

const verbs = (effect: Effect) => ({
  get: declare(effect, 'GET'),
  post: declare(effect, 'POST'),
  /** One path that the server answers under both methods. */
  getOrPost: declare(effect, 'GET', 'POST'),
});

/**
 * Leaves what screens show as it was, whatever the server notes besides: a visit, a position, a code
 * that it sends.
 */
export const read = verbs('none');

/** Once it was sent, the screens that were read before it read again as they are returned to. */
export const change = verbs('change');

/**
 * A change that somebody else may have been quicker with: after a refusal the screen that asked reads
 * again, and its question closes.
 */
export const contested = verbs('contested');

/** Operations that take nothing. */
export type None = Record<never, never>;

/** `a/b/:id` is `a/b/` and the parameter `id`. */
export function splitPath(path: string) {
  const [fixed = '', parameter] = path.split(':');
  return { fixed, parameter };
}
