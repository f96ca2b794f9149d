import type { ErrandDetails } from '@/api/delivery/errands';
import { BoxPictures } from './BoxPictures';
import { Facts } from './LabelValueRow';

/** What an errand carries; of its pictures only the first. */
export function ErrandGoods({ errand }: { errand: ErrandDetails }) {
  const { itemTypeName, estimatedWeight, itemPictureUrlList } = errand.errandOrderGoodsInfoDto;
  return (
    <>
      <Facts
        rows={[
          ['物品类型', itemTypeName],
          ['预估重量', `${estimatedWeight}kg`],
          ['订单备注', errand.orderRemark],
        ]}
      />
      <BoxPictures pictures={itemPictureUrlList?.slice(0, 1)} />
    </>
  );
}
