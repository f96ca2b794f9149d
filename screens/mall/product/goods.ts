import { freightToAgree } from '@/api/shopping/checkout';
import type { CustomerGoods, SupplierGoods } from '@/api/shopping/product';
import { fullAddress } from '@/core/format/fullAddress';

/** A product as its page holds it: a customer's, or one that a station buys from its supplier. */
export type Goods = {
  /** What it was asked by; the page's other calls repeat it. */
  asked: { latitude: number; longitude: number; productId: string; cloudStoreId: string };
  /** What was chosen on the page lasts until this changes. */
  loadedAt: number;
  /** From the address book, in place of the default one. */
  chosenAddress?: string;
} & (
  | ({ purchase: false; preferential: boolean } & CustomerGoods)
  | ({ purchase: true; preferential?: undefined } & SupplierGoods)
);

export const addressOf = (goods: Pick<Goods, 'userDefaultAddress' | 'chosenAddress'>) =>
  goods.chosenAddress ?? (goods.userDefaultAddress ? fullAddress(goods.userDefaultAddress) : '');

export type InfoRow = {
  title: '已选' | '参数' | '送至' | '运费' | '快递公司' | '到货时间';
  content: string;
  /** Whether a tap leads somewhere. */
  opens: boolean;
};

type Shipping = Pick<
  Goods,
  | 'purchase'
  | 'productSource'
  | 'userDefaultAddress'
  | 'chosenAddress'
  | 'chooseLogisticsCompany'
  | 'productFreight'
  | 'productFreightStr'
  | 'supplierLogisticsCompanyFreightDetailDtoList'
  | 'arriveTime'
>;

export function infoRows(goods: Shipping, chosen = ''): InfoRow[] {
  const { chooseLogisticsCompany: company, productFreightStr = '0' } = goods;
  const companies = goods.supplierLogisticsCompanyFreightDetailDtoList ?? [];
  const settled = company !== freightToAgree;
  const address = addressOf(goods);
  const freight = Number(productFreightStr) > 0 ? `${productFreightStr}元` : '包邮';
  const rows: InfoRow[] = [
    { title: '已选', content: chosen || '请选择商品规格', opens: true },
    { title: '参数', content: '品牌等相关信息', opens: true },
    { title: '送至', content: address || '请选择收货地址', opens: !goods.purchase || !address },
    { title: '运费', content: settled ? freight : freightToAgree, opens: false },
    {
      title: '快递公司',
      content: companies.find((each) => each.logisticsCompanyId === company)?.expressName ?? '',
      opens: companies.length > 1,
    },
    { title: '到货时间', content: goods.arriveTime ?? '', opens: false },
  ];
  // A service station hands its products over itself.
  if (goods.productSource === 1) return rows.slice(0, 3);
  if (settled && goods.productFreight) return rows;
  const left = goods.userDefaultAddress ? ['快递公司'] : ['运费', '快递公司'];
  return rows.filter(({ title }) => !left.includes(title));
}

/** The bar below the pictures. */
type Price =
  | { kind: 'activity'; amount: string; name?: string; endTime?: string }
  | { kind: 'ladder'; steps: { amount: string; from: number; to: number }[] }
  | { kind: 'plain'; amount: string; upTo?: string };

type Priced =
  | ({ purchase: false } & Pick<
      CustomerGoods,
      'productPriceStr' | 'activityName' | 'activityEndTime'
    >)
  | ({ purchase: true } & Pick<
      SupplierGoods,
      | 'productPromoteSalesDetailDto'
      | 'productLadderPriceDetailDtoList'
      | 'floorPrice'
      | 'ceilingPrice'
    >);

export function priceOf(goods: Priced): Price {
  if (!goods.purchase) {
    const { productPriceStr: amount, activityName: name, activityEndTime: endTime } = goods;
    return name ? { kind: 'activity', amount, name, endTime } : { kind: 'plain', amount };
  }
  const { productPromoteSalesDetailDto: promotion, floorPrice, ceilingPrice } = goods;
  if (promotion) {
    return { kind: 'activity', amount: promotion.promotionalPrice, endTime: promotion.endTime };
  }
  const steps = goods.productLadderPriceDetailDtoList ?? [];
  if (steps.length > 0) {
    return {
      kind: 'ladder',
      steps: steps.map(({ productPrice, startNumber, endNumber }) => ({
        amount: productPrice,
        from: startNumber,
        to: endNumber,
      })),
    };
  }
  const upTo = ceilingPrice === floorPrice ? undefined : ceilingPrice;
  return { kind: 'plain', amount: floorPrice, upTo };
}

export const sections = ['商品', '评价', '详情', '相似'] as const;

/** Which section the page shows at an offset, by the tops of all but the first. */
export const sectionInView = (offset: number, tops: readonly number[]) =>
  tops.findLastIndex((top) => offset >= top) + 1;
