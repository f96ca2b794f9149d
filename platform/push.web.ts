const key = 'push-registration';

/** Nothing is pushed to a browser, but each has an id of its own, as a phone would. */
export async function registerPush(): Promise<string | undefined> {
  const id = localStorage.getItem(key) ?? `browser-${Math.random().toString(36).slice(2)}`;
  localStorage.setItem(key, id);
  return id;
}
