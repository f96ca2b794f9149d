import { useState } from 'react';

import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';

/**
 * The photos of a document: each an address, a data URI, or empty. With `fetches`, the stored ones
 * are fetched so that they can be sent again.
 */
export function usePhotos<Name extends string>(
  start: Record<Name, string | undefined>,
  fetches = true,
) {
  const [held, setHeld] = useState(start);
  const stored = useStoredPictures(fetches ? Object.values<string | undefined>(held) : []);

  async function pick(name: Name) {
    const [picked] = await pickPictures();
    if (picked) setHeld((before) => ({ ...before, [name]: picked }));
  }

  /** All of them as they travel; one that can't be fetched stays its address. */
  async function collect() {
    const entries = Object.entries<string | undefined>(held).map(async ([name, photo = '']) => [
      name,
      fetches ? await stored.awaitData(photo) : photo,
    ]);
    return Object.fromEntries(await Promise.all(entries)) as Record<Name, string>;
  }

  return { held, pick, collect };
}
