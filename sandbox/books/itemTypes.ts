import type { ItemType } from '@/api/station/parcels';
import { refuse } from '@/sandbox/server/call';

/** What a parcel, an errand or a freight order may hold. */
export const itemTypes: ItemType[] =
  '日用品 食品 文件 衣物 数码产品 生鲜 书籍 鲜花 家具 家电 建材 其他'
    .split(' ')
    .map((codeValue, index) => ({ id: String(index + 1), codeValue }));

export const findItemType = (id: string | number) =>
  itemTypes.find((type) => type.id === String(id)) ?? refuse(400, '物品类型不存在');
