import { useRef, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { withoutPhoto } from './photoList';
import { pickPictures } from './pickPictures';

/** `uri` is the data URI until the photo is stored, and its address afterwards. */
type Photo = { id: number; uri: string; state: 'waiting' | 'failed' | 'stored' };

const most = 5;

type Options = {
  /** Photos that didn't arrive stay, marked, and a tap sends them again; else they are taken out. */
  keepsFailed?: boolean;
};

/**
 * Photos that go to the server as soon as they are picked, so that the form sends only addresses:
 * `<PhotoTiles {...queue.tiles} />`.
 */
export function useUploadQueue({ keepsFailed = false }: Options = {}) {
  const [photos, setPhotos] = useState<readonly Photo[]>([]);
  const lastId = useRef(0);

  const send = async (batch: readonly Photo[]) => {
    const ids = batch.map(({ id }) => id);
    const imgCodeArr = batch.map(({ uri }) => uri);
    const reply = await HttpClient.post('fs/fileBatchCompress', { imgCodeArr });
    const addresses = reply.state === 200 ? reply.data : [];
    setPhotos((held) =>
      held.flatMap((photo): Photo[] => {
        if (!ids.includes(photo.id)) return [photo];
        const uri = addresses[ids.indexOf(photo.id)];
        if (uri) return [{ id: photo.id, uri, state: 'stored' }];
        return keepsFailed ? [{ ...photo, state: 'failed' }] : [];
      }),
    );
  };
  const upload = useNewest(async (picked: readonly string[]) => {
    const batch = picked
      .slice(0, most - photos.length)
      .map((uri): Photo => ({ id: ++lastId.current, uri, state: 'waiting' }));
    if (!batch.length) return;
    setPhotos((held) => [...held, ...batch].slice(0, most));
    await send(batch);
  });
  const pick = async () =>
    upload(await pickPictures({ count: most - photos.length, quality: 1, limit: Infinity }));
  const retry = (index: number) => {
    const photo = photos[index];
    if (photo?.state !== 'failed') return;
    setPhotos((held) =>
      held.map((each) => (each === photo ? { ...each, state: 'waiting' } : each)),
    );
    void send([photo]);
  };

  const waiting = photos.map(({ state }) => state === 'waiting');
  const failed = photos.map(({ state }) => state === 'failed');
  return {
    busy: waiting.includes(true),
    failed: failed.includes(true),
    addresses: photos.filter(({ state }) => state === 'stored').map(({ uri }) => uri),
    upload,
    tiles: {
      most,
      pictures: photos.map(({ uri }) => uri),
      waiting,
      failed,
      onAdd: () => void pick(),
      onRetry: retry,
      onDelete: (index: number) => setPhotos((held) => withoutPhoto(held, index)),
    },
  };
}
