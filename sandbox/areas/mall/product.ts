import { roles } from '@/api/common/roles';
import type * as wire from '@/api/shopping/product';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { shareCode } from '@/sandbox/areas/common/sharing';
import { defaultAddressOf } from '@/sandbox/books/addresses';
import { cartOf, limitLeft } from '@/sandbox/books/goods/cart';
import { isCollected, toggleCollection } from '@/sandbox/books/goods/collections';
import { leaveFootprint } from '@/sandbox/books/goods/footprints';
import {
  allGoods,
  favouritesOf,
  findProduct,
  findSupply,
  goodsOf,
  guaranteesOf,
  priceOf,
  productsAround,
  scoreOf,
  type Product,
  type Review,
} from '@/sandbox/books/goods/goods';
import { storeProduct, supplierContact, supplierProduct } from '@/sandbox/books/goods/goodsViews';
import { answerReview, ratings, toggleReviewLike } from '@/sandbox/books/goods/reviews';
import { findSupplier, sellerOf } from '@/sandbox/books/goods/sellers';
import { sellerIdThrough } from '@/sandbox/books/goods/shelves';
import { shippingView } from '@/sandbox/books/goods/shipping';
import { sumOf, yuan } from '@/sandbox/books/money';
import { payablesUnder } from '@/sandbox/books/payables';
import type { Person } from '@/sandbox/books/people';
import { callersStation, logChange, stationOf } from '@/sandbox/books/places/stations';
import { fanCountOf, postsAbout, postsFor } from '@/sandbox/books/social/posts';
import { operationTypeOf, reportModules } from '@/sandbox/books/social/reports';
import { day, dayOf, minuteText, timeText } from '@/sandbox/books/time';
import { page } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

type Viewer = Pick<Person, 'userId'> | undefined;

export const reviewConditions: [name: string, holds: (review: Review) => boolean][] = [
  ['全部', () => true],
  ['好评', ratings.good],
  ['中评', ratings.medium],
  ['差评', ratings.bad],
  ['有图', ({ pictures }) => pictures.length > 0],
  ['追评', ({ followUp }) => followUp !== undefined],
];

export const reviewSeenBy = (town: Town, viewer: Viewer, review: Review): wire.Review => ({
  id: review.id,
  createUser: review.userId,
  buyerNickName: review.nickName,
  buyerAvatarUrl: review.avatar,
  starLevel: review.level,
  createTimeStr: dayOf(review.at),
  commentDetail: review.text,
  commentPictureUrlList: review.pictures,
  appendCommentSimpleDtoList: review.followUp && [
    {
      createTimeStr: String(Math.round((review.followUp.at - review.at) / day)),
      commentDetail: review.followUp.text,
      commentPictureUrlList: review.followUp.pictures,
    },
  ],
  buyProductAttribute: review.options,
  agreeState: viewer && review.likedBy.has(viewer.userId) ? 1 : 0,
  agreeNumber: review.likes + review.likedBy.size,
  replyNumber: review.replies.length,
  newestReply: review.replies.findLast((reply) => reply.fromStore)?.text,
  operationType: operationTypeOf(town, viewer, reportModules.review, review.id),
  selfState: viewer?.userId === review.userId ? 1 : 0,
});

function findReview(town: Town, id: string) {
  for (const { reviews, sellerId } of allGoods(town)) {
    const review = reviews.find((each) => each.id === id);
    if (review) return { review, sellerId };
  }
  return refuse(400, '评论不存在');
}

const reviewCounts = ({ reviews }: Product) => ({
  commentTotalAmount: reviews.length,
  positiveRateStr: `${Math.round(
    (100 * reviews.filter(ratings.good).length) / (reviews.length || 1),
  )}%`,
});

/** What customers and stations see alike. */
const shownTo = (town: Town, viewer: Viewer, product: Product) => ({
  shelfType: product.onShelf ? 1 : 0,
  productPictureDtoList: product.pictures.map((address) => ({ productPictureUrl: address })),
  productTitle: product.title,
  productIntroduction: product.introduction,
  userDefaultAddress: viewer && defaultAddressOf(town, viewer.userId),
  productSource: sellerOf(town, product.sellerId).kind === 'station' ? 1 : 0,
  ...shippingView(town, product, viewer && defaultAddressOf(town, viewer.userId)),
  productParameterDtoList: product.parameters.map(({ name, value }) => ({
    parameterName: name,
    parameterValue: value,
  })),
  serviceGuaranteeDetailSimpleDtoList: guaranteesOf(product).map(({ name, text }) => ({
    serviceGuaranteeName: name,
    promptInformation: text,
  })),
  productDetailsDto: { productDetailUrl: page(`goods-${product.goods.slug}`) },
});

function customerGoods(
  town: Town,
  { productId, cloudStoreId }: { productId: string; cloudStoreId?: string },
  viewer: Viewer,
): wire.CustomerGoods {
  const product = findProduct(town, productId);
  const { reviews, activity } = product;
  const store = sellerOf(town, sellerIdThrough(town, product, cloudStoreId));
  const [latest] = reviews;
  const shown = postsAbout(postsFor(town, viewer), product.id);
  return {
    ...shownTo(town, viewer, product),
    productSource: store.kind === 'station' ? 1 : 0,
    focusState: isCollected(product, viewer?.userId, cloudStoreId) ? 1 : 0,
    productPriceStr: yuan(priceOf(product)),
    restrictionQuantity: viewer ? limitLeft(town, viewer.userId, product) : product.limit,
    productPurchasingNumBuyNow: product.limit,
    activityName: activity?.name,
    activityEndTime: activity && timeText(activity.endsAt),
    orderProductCommentSnapshotDto: {
      ...reviewCounts(product),
      latestOrderProductComment: latest && reviewSeenBy(town, viewer, latest),
    },
    cloudStoreNewSnapshotDto: {
      totalNum: shown.length,
      showPictureUrlList: shown.flatMap((post) => post.pictures.slice(0, 1)).slice(0, 4),
    },
    productStoreSimpleDto: {
      storeId: store.id,
      avatarUrl: store.avatar,
      storeName: store.name,
      storeStar: store.star,
      focusUserNum: store.kind === 'cloudStore' ? fanCountOf(town, store.id) : store.fans,
      productSaleAmount: sumOf(goodsOf(town, store.id), ({ sold }) => sold),
    },
  };
}

/** The goods that a guess goes by. */
function modelsOfGuess(
  town: Town,
  call: Call<{ guessLikeType: string; productId?: string; orderNum?: string }>,
  supplies: boolean,
) {
  const { guessLikeType, productId = '', orderNum = '' } = call.params;
  if (guessLikeType === '0') return [findProduct(town, productId)];
  if (guessLikeType === '1') {
    const { userId } = signedIn(call);
    const numbers = payablesUnder(town, orderNum).map((payable) => payable.orderNum);
    return town.productOrders
      .filter((order) => numbers.includes(order.orderNum) && order.buyerId === userId)
      .flatMap(({ lines }) => lines.map((line) => findProduct(town, line.productId)));
  }
  const owner = supplies ? callersStation(town, call).id : signedIn(call).userId;
  return cartOf(town, owner).map(({ product }) => product);
}

export const productHandlers: Handlers<typeof wire.product> = {
  'product/storeProductDetail': (town, { params, user }) => customerGoods(town, params, user),

  'product/storePreferentialProductDetail': (town, { params, user }) => ({
    ...customerGoods(town, params, user),
    storePreferentialProductStockDto: findProduct(town, params.productId).stocks.map((stock) => ({
      id: stock.id,
      productStockName: stock.values.join('/'),
      productStockNumber: stock.number,
      suggestedPrice: yuan(stock.priceCents),
      productPictureUrl: stock.picture,
    })),
  }),

  'order/detail/serviceStationPurchaseDetails'(town, call) {
    const user = signedIn(call);
    const station = callersStation(town, call);
    const product = findSupply(town, call.params.productId);
    const { activity, stocks, terms } = product;
    const supplier = findSupplier(town, product.sellerId);
    const others = town.supplies.filter(
      (each) => each.sellerId === supplier.id && each !== product && each.onShelf,
    );
    const { entries, ...counts } = readPage(others, call.params);
    leaveFootprint(town, station.id, product.id);
    return {
      ...shownTo(town, user, product),
      serviceStationId: station.id,
      focusState: isCollected(product, station.id) ? 1 : 0,
      focusNum: String(favouritesOf(product)),
      productPromoteSalesDetailDto: activity && {
        promotionalPrice: yuan(priceOf(product)),
        endTime: timeText(activity.endsAt),
      },
      productLadderPriceDetailDtoList: terms.ladder.map(({ from, to, priceCents }) => ({
        productPrice: yuan(priceCents),
        startNumber: from,
        endNumber: to,
      })),
      floorPrice: yuan(priceOf(product)),
      ceilingPrice: yuan(Math.max(...stocks.map((stock) => stock.priceCents))),
      supplierAddress: `${supplier.city.province}${supplier.city.city} 发货`,
      productFullReductionDetailDtoList: terms.reductions.map(
        ({ fromCents, offCents, endsAt }) => ({
          arrivalPriceAmount: String(fromCents / 100),
          reducePriceAmount: String(offCents / 100),
          productFullReductionTimeStr: endsAt === undefined ? undefined : `${dayOf(endsAt)}前有效`,
        }),
      ),
      timeDeal: String(product.sold),
      timeDelivery: (scoreOf(town, product) / 2).toFixed(1),
      timePurchase: String(Math.ceil(product.sold / 7)),
      supplierProductCommentSnapshotDto: {
        ...reviewCounts(product),
        latestOrderProductComment: product.reviews
          .slice(0, 3)
          .map((review) => reviewSeenBy(town, user, review)),
      },
      supplierContactDto: supplierContact(town, supplier),
      shopSimilarProductDtoList: entries.map((each) => supplierProduct(town, each)),
      ...counts,
    };
  },

  'product/guessLikeProduct'(town, call) {
    const { params } = call;
    const supplies = params.productSource === '0';
    const models = modelsOfGuess(town, call, supplies);
    const likeness = (each: Product) =>
      Number(models.some(({ parentCategory }) => parentCategory === each.parentCategory)) +
      Number(models.some(({ category }) => category === each.category));
    const offered: Product[] = supplies
      ? town.supplies.filter(({ onShelf }) => onShelf)
      : productsAround(town, Number(params.latitude), Number(params.longitude));
    const found = offered
      .filter((each) => !models.includes(each))
      .sort((a, b) => likeness(b) - likeness(a));
    const { entries, ...counts } = readPage(found, params);
    return {
      guessLikeProductDtoList: entries.map((each) => {
        const { id: productId, ...shown } = storeProduct(town, each);
        return { productId, ...shown };
      }),
      ...counts,
    };
  },

  'product/productAttentionOrCancel'(town, call) {
    const { userId } = signedIn(call);
    const { productId, cloudStoreId } = call.params;
    return {
      targetFocusState: toggleCollection(town, findProduct(town, productId), userId, cloudStoreId),
    };
  },

  'product/serviceStationPurchaseDetails'(town, call) {
    const { id } = callersStation(town, call);
    const supply = findSupply(town, call.params.productId);
    const focusState = toggleCollection(town, supply, id);
    logChange(town, call, `${focusState ? '收藏' : '取消收藏'}了商品“${supply.title}”`);
    return { focusState };
  },

  'product/shareProduct'(town, call) {
    const { userId } = signedIn(call);
    const { title } = findProduct(town, call.params.productId);
    const { productId, cloudStoreId } = call.params;
    const code = shareCode(1.1, userId, productId, cloudStoreId);
    return `我在Tavimo看中了「${title}」，复制这段话打开App就能看到 ${code}`;
  },

  'product/productBrowsing': () => ({}),
  'userPersonalCenter/taskAccomplished': () => ({}),

  'order/comment/productCommentSearchConditionInit'(town, { params }) {
    const { reviews } = findProduct(town, params.productId);
    return reviewConditions.map(([searchConditionName, holds], index) => ({
      id: String(index + 1),
      searchConditionName,
      commentNumber: reviews.filter(holds).length,
    }));
  },

  'order/comment/productCommentSearch'(town, { params, user }) {
    const { reviews } = findProduct(town, params.productId);
    const [, holds] =
      reviewConditions[Number(params.searchConditionId) - 1] ?? refuse(400, '筛选条件不存在');
    const { entries, ...counts } = readPage(reviews.filter(holds), params);
    return {
      orderProductCommentSimpleDtoList: entries.map((review) => reviewSeenBy(town, user, review)),
      ...counts,
    };
  },

  'order/comment/productCommentAgreeOrCancel'(town, call) {
    const { userId } = signedIn(call);
    const { review } = findReview(town, call.params.commentId);
    return { targetAgreeState: Number(toggleReviewLike(town, review, userId)) };
  },

  'order/comment/reply/orderProductCommentReplySearch'(town, { user, params }) {
    const { entries, ...counts } = readPage(
      findReview(town, params.id).review.replies.toReversed(),
      params,
    );
    return {
      orderProductCommentReplyDtoList: entries.map((reply) => ({
        id: reply.id,
        userId: reply.userId,
        createUserNickName: reply.nickName,
        createUserAvatarUrl: reply.avatar,
        commentReply: reply.text,
        commentReplyTimeStr: minuteText(reply.at),
        replyUserRole: reply.fromStore ? roles.station : roles.customer,
        operationType: operationTypeOf(town, user, reportModules.review, reply.id),
      })),
      ...counts,
    };
  },

  'order/comment/reply/userReplyProductComment'(town, call) {
    const { userId } = signedIn(call);
    const { commentId, commentReply } = call.params;
    const text = commentReply.trim();
    if (!text) refuse(400, '回复不能为空');
    refuseSensitive(text);
    const { review, sellerId } = findReview(town, commentId);
    const sells = sellerId === userId || sellerId === stationOf(town, userId)?.id;
    answerReview(town, review, userId, text, sells ? sellerOf(town, sellerId) : undefined);
    if (sells && sellerId !== userId) logChange(town, call, `回复了${review.nickName}的评价`);
    return {};
  },
};
