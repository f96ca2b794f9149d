import type { HouseRecord } from '@/api/renting/houses';
import { characters } from '@/core/format/clip';
import { firstFailure } from '@/core/input/firstFailure';
import {
  regionFromServer,
  regionToServer,
  type RegionSelection,
} from '@/widgets/kit/pickers/region/regions';
import type { PlaceStep } from './records';

type PlaceForm = {
  title: string;
  comment: string;
  region: RegionSelection;
  detailAddress: string;
  community: string;
  /** The edited house's address, until its region is picked again. */
  storedAddress: string;
  /** Data URIs and stored addresses, the cover first. */
  photos: readonly string[];
};

const exactAddressOf = ({ region, detailAddress, community }: Omit<PlaceForm, 'storedAddress'>) =>
  region.site + detailAddress.trim() + community.trim();

export function placeToEdit(house?: HouseRecord): PlaceForm {
  const stored = house?.housePictureVoList ?? [];
  const cover = stored.findLast(({ isMain }) => isMain === 1);
  const form = {
    title: house?.houseTittle ?? '',
    comment: house?.houseComment ?? '',
    region: regionFromServer(house?.houseAddressInfoVo),
    detailAddress: house?.houseAddressInfoVo?.detailAddress ?? '',
    community: house?.housePosition ?? '',
    photos: [cover ?? [], stored.filter((photo) => photo !== cover)]
      .flat()
      .map(({ resourcesUrl }) => resourcesUrl),
  };
  return { ...form, storedAddress: exactAddressOf(form) };
}

const mostPhotos = 4;

/** Each picked photo goes in before the last one; in a full row it takes the last one's place. */
export const withPicked = (held: readonly string[], picked: readonly string[]) =>
  picked.reduce(
    (row, photo) => [...row.slice(0, -1), photo, ...(row.length < mostPhotos ? row.slice(-1) : [])],
    held,
  );

/** The photo and the cover change places. */
export const withCover = (photos: readonly string[], index: number) =>
  photos.map((photo, at) => (at === 0 ? photos[index]! : at === index ? photos[0]! : photo));

const lengthOf = (text: string) => characters(text.trim()).length;

export const placeFailure = (form: PlaceForm, deviceIds: readonly string[]) =>
  firstFailure([
    [lengthOf(form.title) < 6, '请输入6-20个字符的房源标题!'],
    [lengthOf(form.comment) < 30, '请输入30-100个字符的房源介绍!'],
    [!form.region.site, '请选择所在地区！'],
    [!form.region.areaId, '请选择所在区域！'],
    [!form.detailAddress.trim(), '请输入详细地址！'],
    [!form.community.trim(), '请输入小区名称！'],
    [!form.photos.length, '请上传房源图片！'],
    [!deviceIds.length, '请选择房源设施！'],
  ]);

export function placeStep(form: PlaceForm, deviceIds: readonly string[]): PlaceStep {
  const { province, city, area, town } = form.region;
  return {
    houseTittle: form.title.trim(),
    houseComment: form.comment.trim(),
    deviceId: deviceIds.map((deviceId) => ({ deviceId })),
    housePictureVoList: form.photos.map((pictureId, at) => ({ isMain: at ? 0 : 1, pictureId })),
    ...regionToServer(form.region),
    province: province || city,
    city: province && city,
    area,
    town,
    detailAddress: form.detailAddress.trim(),
    exactAddress: exactAddressOf(form),
    exactAddress1: form.storedAddress,
    housePosition: form.community.trim(),
  };
}
