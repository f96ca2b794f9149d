/**
 * A page can't empty the browser's cache. What it shows again and again are pictures: each is
 * fetched anew and takes the place of the copy that the browser kept.
 */
export async function clearCache() {
  const names = 'caches' in globalThis ? await caches.keys() : [];
  await Promise.all(names.map((name) => caches.delete(name)));
  const pictures = performance
    .getEntriesByType('resource')
    .filter((entry) => ['img', 'css'].includes((entry as PerformanceResourceTiming).initiatorType))
    .map(({ name }) => name);
  await Promise.all(
    [...new Set(pictures)].map((address) => fetch(address, { cache: 'reload', mode: 'no-cors' })),
  );
}
