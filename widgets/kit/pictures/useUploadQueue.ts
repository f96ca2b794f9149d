import { useRef, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { withoutPhoto } from './photoList';
import { pickPictures } from './pickPictures';

/** `uri` is the data URI while the photo waits, and its address afterwards. */
type Photo = { id: number; uri: string; waiting: boolean };

/**
 * Photos that go to the server as soon as they are picked, so that the form sends only addresses:
 * `<PhotoTiles {...queue.tiles} />`. The photos of a pick that fails are taken out again.
 */
export function useUploadQueue(most = 5) {
  const [photos, setPhotos] = useState<readonly Photo[]>([]);
  const lastId = useRef(0);

  const upload = useNewest(async (picked: readonly string[]) => {
    const imgCodeArr = picked.slice(0, most - photos.length);
    if (!imgCodeArr.length) return;
    const first = lastId.current + 1;
    const count = imgCodeArr.length;
    lastId.current += count;
    const batch = imgCodeArr.map((uri, at) => ({ id: first + at, uri, waiting: true }));
    setPhotos((held) => [...held, ...batch].slice(0, most));
    const reply = await HttpClient.post('fs/fileBatchCompress', { imgCodeArr });
    const addresses = reply.state === 200 ? reply.data : [];
    setPhotos((held) =>
      held.flatMap((photo) => {
        if (photo.id < first || photo.id >= first + count) return photo;
        const uri = addresses[photo.id - first];
        return uri ? { id: photo.id, uri, waiting: false } : [];
      }),
    );
  });
  const pick = async () =>
    upload(await pickPictures({ count: most - photos.length, quality: 1, limit: Infinity }));

  return {
    /** True until every photo shown has its address. */
    busy: photos.some(({ waiting }) => waiting),
    addresses: photos.filter(({ waiting }) => !waiting).map(({ uri }) => uri),
    upload,
    tiles: {
      most,
      pictures: photos.map(({ uri }) => uri),
      waiting: photos.map(({ waiting }) => waiting),
      onAdd: () => void pick(),
      onDelete: (index: number) => setPhotos((held) => withoutPhoto(held, index)),
    },
  };
}
