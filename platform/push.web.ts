import type { PushExtras } from './push';

const key = 'push-registration';

/** Nothing is pushed to a browser, but each has an id of its own, as a phone would. */
export async function registerPush(): Promise<string | undefined> {
  const id = localStorage.getItem(key) ?? `browser-${Math.random().toString(36).slice(2)}`;
  localStorage.setItem(key, id);
  return id;
}

/** The sandbox plays the push service: it reaches a browser by who is signed in there. */
export function onNotification(handle: (extras: PushExtras) => void, userId: string) {
  if (process.env.EXPO_PUBLIC_SANDBOX !== '1' || !userId) return () => {};
  const server = (process.env.EXPO_PUBLIC_API_BASE ?? '/v1/').replace(/v1\/$/, 'sandbox/');
  const service = new EventSource(`${server}pushes?userId=${encodeURIComponent(userId)}`);
  service.onmessage = ({ data }) => handle(JSON.parse(data));
  return () => service.close();
}
