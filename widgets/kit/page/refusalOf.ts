/** What the server said against a load; nothing when it wasn't reached. */
export const refusalOf = ({ state, message }: { state: number; message: string }) =>
  state === 0 ? undefined : message || '加载失败，请稍后再试';
