/*
 * Turns chosen goods and a stored address into the shapes that an order takes, and goods into the
 * line a form shows.
 */
import type { SentAddress } from '@/api/station/parcels';
import type { GoodsInfo } from '@/widgets/sending/GoodsInfoPanel';

export type Goods = GoodsInfo & { id: string };

/**
 * Stays undefined until goods are chosen; then 文件 with a `num` of 1 reads "文件 1kg".
 */
export const goodsText = (goods: Goods | undefined) => goods && `${goods.itemType} ${goods.num}kg`;

export const goodsFields = ({ id, num, img, remark }: Goods) => ({
  expressOrderGoodsInfoVo: {
    estimatedWeight: num,
    goodsPictureCodeList: img ? [img] : [],
    itemTypeId: id,
  },
  orderRemark: remark,
});

/** A stored address holds more than an order takes. */
export function sentAddress(address: SentAddress): SentAddress {
  // Copied field by field, because a type alone removes nothing at run time.
  const { provinceId, cityId, areaId, townId, detailAddress, latitude, longitude } = address;
  const { contactUser, contactPhone } = address;
  return {
    areaId,
    cityId,
    contactPhone,
    contactUser,
    detailAddress,
    latitude,
    longitude,
    provinceId,
    townId,
  };
}
