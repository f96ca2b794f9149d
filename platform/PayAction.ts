import { NativeModules } from 'react-native';

import { NotInBuild } from './notInBuild';

/** Under the name `PayAction` a build may hold a bridge to Alipay's SDK. */
type Bridge = {
  /** Takes the server's order text; fails unless the user has paid. */
  pay: (orderText: string) => Promise<unknown>;
};

const bridge: Partial<Bridge> | undefined = NativeModules.PayAction;

export const PayAction: Bridge = {
  pay: async (orderText) => {
    if (!bridge?.pay) throw new NotInBuild('支付宝');
    return bridge.pay(orderText);
  },
};
