/** What the server said against a load; nothing when it wasn't reached. */
export const refusalOf = ({ state, message }: { state: number; message: string }) =>
  state === 0 ? undefined : message || '加载失败，请稍后再试';

/** The server has understood the call and said no: neither the line, a login nor the server failed. */
export const isRefused = ({ state }: { state: number }) =>
  ![200, 0, 4, 5, 404, 500, 808].includes(state);
