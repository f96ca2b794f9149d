/*
 * Runs the shelves of the cloud stores: applying for one, showing it, adding and removing
 * products, and finding goods to add. Supplier goods may be sold by several stores, so the
 * searches first choose one product for each source and then filter, sort and page. Products are
 * turned into the app's form last, from the viewer's side, with the price split into the keeper's
 * share and the rest. Shelf contents and status live in the shelves book, which this code reads
 * and changes through its functions.
 */
import {
  shelfStatuses,
  type shelf,
  type ShelfApplication,
  type ShelfGoods,
} from '@/api/cloud/shelf';
import { holds } from '@/sandbox/areas/mall/browsing';
import { apply } from '@/sandbox/books/applications';
import { findProduct, findSupply, priceOf, type Product } from '@/sandbox/books/goods/goods';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { keepersShareOf, setShelved, shelfOf, shelfStatusOf } from '@/sandbox/books/goods/shelves';
import { sumOf, yuan } from '@/sandbox/books/money';
import { personOf } from '@/sandbox/books/people';
import { keepPicture } from '@/sandbox/books/pictures';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/** `name` is the person's or the company's. */
type ShelfForm = { name: string; idNumber?: string; papers: string[] };

/**
 * Adds the shelf form to the kinds that the applications book knows, so `apply` checks its fields
 * by type. It has no effect at run time.
 */
declare module '@/sandbox/books/applications' {
  interface Forms {
    shelf: ShelfForm;
  }
}

/**
 * Type 0 applies as a person, with real name and identity number; otherwise the company name is
 * used and no number is kept.
 */
function formOf(town: Town, sent: ShelfApplication): ShelfForm {
  const name = sent.authType === 0 ? sent.realName : sent.companyName;
  const idNumber = sent.authType === 0 ? sent.userIdNum : undefined;
  if (!name) refuse(400, '请填写认证名称');
  // Checks the form alone: 15 digits, or 17 digits followed by a digit or X. The check digit is
  // not calculated.
  if (sent.authType === 0 && !/^(\d{15}|\d{17}[\dXx])$/.test(sent.userIdNum)) {
    refuse(400, '身份证号码有误');
  }
  const papers = [sent.frontIdcard, sent.backIdcard, sent.handIdcard];
  // A company sends its licence as a fourth paper. Pictures are kept after the checks, so a
  // refused form stores none.
  if (sent.authType === 1) papers.push(sent.businessLicense);
  return { name, idNumber, papers: papers.map((paper) => keepPicture(town, paper)) };
}

/** One product for each of the suppliers' goods: the keeper's own where there is one. */
function offeredTo(town: Town, userId?: string) {
  const held = shelfOf(town, userId);
  const cloudStores = new Set(town.cloudStores.map((store) => store.userId));
  // Ranks products of the same source: 3 if already on the viewer's shelf, 2 if the viewer sells
  // it, 1 if another cloud store does, 0 otherwise.
  const fit = ({ id, sellerId }: Product) =>
    held.includes(id) ? 3 : sellerId === userId ? 2 : Number(cloudStores.has(sellerId));
  const bySource = new Map<string | undefined, Product>();
  for (const product of town.products.filter(({ onShelf, sourceId }) => onShelf && sourceId)) {
    const other = bySource.get(product.sourceId);
    // Strictly greater, so on a tie the product met first stays. A Map keeps a replaced key in its
    // old position, so the order follows the first sight of each source.
    if (!other || fit(product) > fit(other)) bySource.set(product.sourceId, product);
  }
  return [...bySource.values()];
}

function withSuppliers(town: Town, products: Product[]) {
  // Built once, so that finding a product's supplier needs no search through all supplies. The
  // products passed in must have a `sourceId` that exists there.
  const supplierIds = new Map(town.supplies.map(({ id, sellerId }) => [id, sellerId]));
  return products.map((product) => ({
    product,
    supplier: findSupplier(town, supplierIds.get(product.sourceId!)!),
  }));
}

function goodsSeenBy(town: Town, userId: string | undefined, product: Product): ShelfGoods {
  const supplier = findSupplier(town, findSupply(town, product.id).sellerId);
  const cents = priceOf(product);
  // The two parts add up to the full price: of 2000 cents with a share of 300, the platform price
  // is 1700.
  const earned = keepersShareOf(cents);
  return {
    productId: product.id,
    productPictureUrl: product.pictures[0],
    productTitle: product.title,
    suggestedPrice: yuan(cents),
    platformPrice: yuan(cents - earned),
    earnMoney: yuan(earned),
    soldNum: product.sold,
    isAdd: Number(shelfOf(town, userId).includes(product.id)),
    supplyName: supplier.name,
    supplyId: supplier.id,
  };
}

/** By `orderType`; the highest comes first. */
const ranks: ((product: Product) => number)[] = [
  ({ favourites }) => favourites,
  ({ sold }) => sold,
  (product) => -priceOf(product),
  priceOf,
  ({ sourceId }) => Number(sourceId),
];

export const shelfHandlers: Handlers<typeof shelf> = {
  'cloudStoreCommon/approveShelf'(town, call) {
    // The form is checked while the arguments are evaluated, so an invalid one files no
    // application.
    apply(town, signedIn(call).userId, 'shelf', formOf(town, call.params));
    call.say('提交成功，请等待审核');
    return {};
  },

  'cloudStore/cloudShelf'(town, { user, params }) {
    // Two people matter here: this one owns the shelf, while `user` is looking at it and decides
    // `isAdd`.
    const { userId } = personOf(town, String(params.userId));
    // A product no longer on sale stays on the shelf but is left out of the list and its counts.
    const found = shelfOf(town, userId)
      .map((id) => findProduct(town, id))
      .filter(
        ({ onShelf, title }) => onShelf && holds(title, params.userShelfProductKeywords ?? ''),
      );
    const { entries, ...counts } = readPage(found, params);
    return {
      shelfStatus: shelfStatusOf(town, userId),
      cloudStoreRecommendedProductDtoList: entries.map((each) =>
        goodsSeenBy(town, user?.userId, each),
      ),
      ...counts,
    };
  },

  'cloudStore/addShelfProduct'(town, call) {
    const { userId } = signedIn(call);
    if (shelfStatusOf(town, userId) !== shelfStatuses.certified) refuse(400, '请先完成云店认证');
    const product = findProduct(town, call.params.productId);
    // The request toggles. The next two checks apply to adding alone, so a product that has gone
    // off sale can still be taken down.
    const adds = !shelfOf(town, userId).includes(product.id);
    if (adds && !product.sourceId) refuse(400, '该商品不能添加到货架');
    if (adds && !product.onShelf) refuse(400, '商品已下架');
    setShelved(town, userId, product.id, adds);
    return {};
  },

  'cloudStoreCommon/recommendedProducts'(town, { user, params }) {
    // Type 1 searches by supplier name, anything else by title. Products with equal favourites
    // keep the order `offeredTo` gave them.
    const found = withSuppliers(town, offeredTo(town, user?.userId))
      .filter(({ product, supplier }) =>
        holds(params.searchType === 1 ? supplier.name : product.title, params.keyWord),
      )
      .sort((a, b) => b.product.favourites - a.product.favourites);
    const { entries, ...counts } = readPage(found, params);
    return {
      cloudStoreRecommendedProductDtoList: entries.map(({ product }) =>
        goodsSeenBy(town, user?.userId, product),
      ),
      ...counts,
    };
  },

  'cloudStore/supplierShopCloudstoreDetail'(town, { user, params }) {
    const supplier = findSupplier(town, params.supplierId);
    // The order type is an index into `ranks`. Sorting is always from high to low, so type 2
    // negates the price to put the cheapest first.
    const rank = ranks[Number(params.orderType)] ?? refuse(400, '排序方式不存在');
    // Suppliers are compared as objects, which relies on `findSupplier` giving the same one for
    // the same id.
    const goods = withSuppliers(town, offeredTo(town, user?.userId)).flatMap((each) =>
      each.supplier === supplier ? each.product : [],
    );
    // Filtering makes a new list, so `goods` stays whole for the sales total below, which does not
    // change with the search words.
    const found = goods
      .filter(({ title }) => holds(title, params.productTitle))
      .sort((a, b) => rank(b) - rank(a));
    const { entries, ...counts } = readPage(found, params);
    // `deliverySpeed` carries the total number sold, and `responseSpeed` half the stars with one
    // decimal: 9 becomes '4.5'.
    return {
      supplierContactDto: {
        shopIconUrl: supplier.icon,
        shopName: supplier.name,
        mainBusiness: supplier.trade,
        deliverySpeed: String(sumOf(goods, ({ sold }) => sold)),
        responseSpeed: (supplier.star / 2).toFixed(1),
        supplierReturnRate: `${supplier.returnRate}%`,
      },
      purchaseFavoriteProductDto: entries.map((each) => {
        // This answer calls the product's id `id`; the other fields stay as they are.
        const { productId: id, ...shown } = goodsSeenBy(town, user?.userId, each);
        return { id, ...shown };
      }),
      ...counts,
    };
  },
};
