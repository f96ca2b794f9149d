import type { DeliveryAddress } from '@/core/storage/addressRecords';

/** A customer in the mall, or a station that buys from its suppliers. */
type Buyer = 'shoppingMall' | 'serviceStation';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      OrderListPage: { userProductOrderSearchType?: string; source?: string };
      OrderDetailsPage: { orderNum: string };
      EvaluatePage: {
        orderNum: string;
        source?: 'purchase';
        orderAppend?: boolean;
        commentId?: string;
      };
      LogisticsPage: {
        orderNum: string;
        /** 2 for a station's purchase. */
        source: 1 | 2;
      };
      ApplyAfterSalePage: {
        orderNum: string;
        /** The item's; empty for no particular one. */
        id: string;
      };
      ApplyRefundPage: {
        afterSaleType: 1 | 2;
        orderNum: string;
        id: string;
        /** The choice screen, which closes with the form. */
        keys?: { A_key: string };
      };
      OrderAffirmPage: {
        /** With 'buy' the rows were made for this purchase alone, and go when it is given up. */
        source: 'buy' | 'shoppingCart';
        source2: Buyer;
        shoppingCartIdList: string[];
        address?: DeliveryAddress;
      };
      MyWalletPage: undefined;
      WithdrawDeposit: {
        userAccount?: string;
        /** Set by the form where the server has no rules to show. */
        withoutRules?: boolean;
      };
      WithdrawDepositRules: { withdrawalRulesUrl?: string };
      AfterSaleOrderList: undefined;
      AfterSaleOrderDetails: { applyNumber: string; afterSaleType: number | string };
      CheckstandPage: {
        orderNum: string;
        /** With 'orderList', leaving unpaid doesn't call `refresh`. */
        source?: 'orderList';
        /** Only for product orders. */
        source2?: Buyer;
        refresh?: () => void;
        /** Hears what the server says is due, for an opener whose amount can change. */
        onAmount?: (amount: string) => void;
      };
      PaySuccessPage: {
        orderNum: string;
        source2: Buyer | '';
        refresh?: () => void;
      };
    }
  }
}
