import { Image } from 'react-native';

import type { CloudStoreNews, CloudStoreNewsSimple, Id } from '@/api/cloud/posts';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { noting, postFacts } from './knownStates';
import { picturesOf } from './postRules';

type PictureBox = { pictureUrl: string; width: number; height: number };
export type SizedPost = CloudStoreNewsSimple & { img: PictureBox };

const patience = 3000;
const wideByAddress = new Map<string, boolean>();

/** False for a picture that is missing, broken or too slow. */
const isWide = async (address: string) =>
  address !== '' &&
  (wideByAddress.get(address) ??
    new Promise<boolean>((resolve) => {
      const timer = setTimeout(() => resolve(false), patience);
      const settle = (wide: boolean) => {
        clearTimeout(timer);
        resolve(wide);
      };
      void Image.getSize(
        address,
        (width, height) => {
          wideByAddress.set(address, width > height);
          settle(width > height);
        },
        () => settle(false),
      );
    }));

/** Gives each post a 4:3 or a 3:4 box of that width for its cover. */
export const getImgSize = (
  posts: readonly (CloudStoreNews | CloudStoreNewsSimple)[],
  width: number,
) =>
  Promise.all(
    posts.map(async (post: CloudStoreNewsSimple & Partial<CloudStoreNews>): Promise<SizedPost> => {
      const pictureUrl = post.newsMainPictureUrl || (picturesOf(post)[0] ?? '');
      const height = Math.floor((await isWide(pictureUrl)) ? (width / 4) * 3 : (width / 3) * 4);
      return { ...post, img: { pictureUrl, width, height } };
    }),
  );

/** Tells the list that opened the details which post has changed there. */
export const noteChangedPost = (newsId: Id) => DeviceStorage.save('newId', newsId);

/** Asks for the post that was last changed in its details, and hands it to `replace`. */
export async function replaceObj(replace: (post: CloudStoreNews) => unknown) {
  const newsId = await DeviceStorage.get<Id>('newId');
  if (newsId === null) return;
  const reply = await noting(HttpClient.post('cloudStore/newsDetail', { newsId }), postFacts);
  if (reply.state === 200) await replace(reply.data);
}
