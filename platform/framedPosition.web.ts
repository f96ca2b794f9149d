import type { Position } from './position';

const town: Position = { latitude: 30.2741, longitude: 120.1551 };

/**
 * The sandbox's framed phone stands in the town, for whoever tries it from afar. A browser that has
 * been told to share or to keep its own position does that instead.
 */
export async function framedPosition() {
  if (process.env.EXPO_PUBLIC_SANDBOX !== '1' || window.top === window) return undefined;
  const permission = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => {});
  return !permission || permission.state === 'prompt' || !isSecureContext ? town : undefined;
}
