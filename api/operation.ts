/** One operation of the server: how it is called, and the types of what is sent and answered. */
export type Operation<Method extends 'GET' | 'POST', Params, Data> = {
  method: Method;
  /** Whether the call carries the signature fields. */
  signed: boolean;
  /** States that the screen reports itself, so that the client stays silent. */
  silent: readonly number[];
  /** Only types; nothing at run time. */
  types?: { params: Params; data: Data };
};

type Options = { signed?: boolean; silent?: readonly number[] };

export const get = <Params, Data>({ signed = true, silent = [] }: Options = {}): Operation<
  'GET',
  Params,
  Data
> => ({ method: 'GET', signed, silent });

/** Posts leave the refusal of sensitive text (819) to their screen. */
export const post = <Params, Data>({ signed = true, silent = [819] }: Options = {}): Operation<
  'POST',
  Params,
  Data
> => ({ method: 'POST', signed, silent });

/** Operations that take nothing. */
export type None = Record<never, never>;
