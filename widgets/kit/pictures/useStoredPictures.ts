import { useEffect, useState } from 'react';

import { HttpClient } from '@/core/net/HttpClient';

type Held = string | null | undefined;

export const isDataUri = (picture: Held): picture is `data:${string}` =>
  !!picture?.startsWith('data:');

export const isAddress = (picture: Held): picture is `${string}/${string}` =>
  /^(https?:)?\//i.test(picture ?? '');

/** False for an empty place, and for one that shows a sample of ours by its name. */
export const hasPicture = (picture: Held) => isDataUri(picture) || isAddress(picture);

/** The picture as a data URI; one that can't be fetched stays its address. */
async function fetchStoredPicture(picture: string) {
  if (!isAddress(picture)) return picture;
  const reply = await HttpClient.post('fs/analysis/url', { fileUrl: picture });
  return (reply.state === 200 && reply.data) || picture;
}

/**
 * The server takes a stored picture again only as a data URI. Hand over what the form holds now
 * (samples, addresses, data URIs): the addresses are fetched side by side. The form's own state is
 * never written, so no late answer can replace a new pick, bring one back or change their order.
 */
export function useStoredPictures(held: readonly Held[]) {
  const [fetched, setFetched] = useState<Readonly<Record<string, string>>>({});
  const [fetchOnce] = useState(() => {
    const asked = new Map<string, Promise<string>>();
    return (picture: string) => {
      if (!isAddress(picture)) return Promise.resolve(picture);
      const answer =
        asked.get(picture) ??
        fetchStoredPicture(picture).then((data) => {
          if (data === picture) asked.delete(picture);
          else setFetched((before) => ({ ...before, [picture]: data }));
          return data;
        });
      asked.set(picture, answer);
      return answer;
    };
  });
  const addresses = held.filter(isAddress);
  const wanted = addresses.join('\n');
  useEffect(() => wanted.split('\n').forEach(fetchOnce), [wanted, fetchOnce]);
  const missing = addresses.filter((address) => !fetched[address]);

  return {
    /** The data URI of a picture if it has arrived, else the picture as it is. */
    dataOf: <Picture extends Held>(picture: Picture): Picture | string =>
      (isAddress(picture) && fetched[picture]) || picture,
    /** The same after waiting for it; one that failed is asked for again. */
    awaitData: fetchOnce,
    /** Whether a stored picture hasn't arrived. */
    missing: missing.length > 0,
    retry: () => missing.forEach(fetchOnce),
  };
}
