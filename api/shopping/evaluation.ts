import { change, type None, notLoaded, read } from '../operation';

export type GoodsToRate = {
  productMainPictureUrl?: string;
  productStockPictureUrl?: string;
  productTitle: string;
  productAttribute: string;
};

/** What a buyer says of one line of an order. Scores are two to a star. */
export type Evaluation = {
  anonymousEvaluation: 0 | 1;
  commentDetail: string;
  deliveryScore: number;
  productCommentPictureCodeList: string[];
  productDescriptionScore: number;
  productPackagingScore: number;
  /** The counter and the phrase as they were shown. */
  remarkLength: string;
  tips: string;
  id: string;
  /** 1: a follow-up to the evaluation `commentId`. */
  commentType?: 1;
  commentId?: string;
};

/** What the server writes for a review without a text. */
export const noComment = '此用户没有填写评论';

type Numbered = { orderNum: string };

const withPhotos = { pictures: true, silent: [819] };

export const evaluation = {
  'order/detail/userEvaluateOrderInit': read.get<
    Numbered,
    { userProductOrderProductDtoList?: (GoodsToRate & { id: string })[] }
  >({ absent: notLoaded }),
  'order/status/userEvaluateOrder': change.post<
    Numbered & { userEvaluateOrderVoList: Evaluation[] },
    None
  >(withPhotos),
  'order/status/purchaseOrderEvaluateInit': read.get<
    Numbered,
    { serviceStationPurchaseProductSimpleList?: (GoodsToRate & { productRecordId: string })[] }
  >({ absent: notLoaded }),
  'order/status/serviceStationEvaluateOrder': change.post<
    Numbered & { evaluateOrderVoList: Evaluation[] },
    None
  >(withPhotos),
};
