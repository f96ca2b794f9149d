import { numbered } from '../residents';

export type Courier = { id: string; name: string; logo: string };

const names = [
  '顺丰速运', '中通快递', '圆通速递', '申通快递', '韵达快递', '中国邮政', '京东物流', '极兔速递', '德邦快递', '百世快运',
  '天天快递', '宅急送', '优速快递', '跨越速运', '安能物流', '丹鸟快递', '苏宁物流', '中铁快运', '壹米滴答', '速尔快递',
  '顺心捷达', '加运美', '联昊通', '品骏快递', '民航快递', '佳吉快运', '天地华宇', '新邦物流', '远成快运', '全一快递',
]; // prettier-ignore

/** Every express company that the platform supports. */
export const couriers: readonly Courier[] = names.map((name, index) => ({
  id: String(index + 1),
  name,
  logo: numbered('courier', index + 1),
}));

export const findCourier = (id: string) => couriers.find((courier) => courier.id === id);
