import type { pictures } from '@/api/common/pictures';
import { findPicture, keepPicture, ownPicture } from '@/sandbox/books/pictures';
import { picture } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';

export const pictureHandlers: Handlers<typeof pictures> = {
  'fs/analysis/url'(town, call) {
    signedIn(call);
    const { type, body } = findPicture(town, ownPicture(town, String(call.params.fileUrl)))!;
    return `data:${type};base64,${body.toString('base64')}`;
  },

  'fs/fileBatchCompress'(town, call) {
    signedIn(call);
    const { imgCodeArr } = call.params;
    if (!imgCodeArr?.length) refuse(400, '请选择图片');
    if (imgCodeArr.length > 5) refuse(400, '一次最多上传5张图片');
    return imgCodeArr.map((dataUri) => keepPicture(town, dataUri));
  },

  'bannerPicture/getBannerPictures': (town, { params }) => ({
    bannerPicturesDtoList: town.banners
      .filter(({ place }) => place === Number(params.locationNumber))
      .map(({ photo, config }) => ({
        bannerPictureUrl: picture(photo),
        bannerConfig: config && JSON.stringify(config),
      })),
  }),
};
