import { NativeModules } from 'react-native';

import { NotInBuild } from './notInBuild';

/** Under the name `WeChat` a build may hold WeChat's SDK. */
type WeChat = {
  registerApp: (appId: string) => Promise<unknown>;
  /** Fails with `NotInBuild` where there is no SDK to ask. */
  isInstalled: () => Promise<boolean>;
  /** Asks the user to let the app know who they are; fails when they refuse. */
  authorise: (scope: string, state: string) => Promise<{ code: string; state: string }>;
  /** Takes the server's request as it came; paid when `errCode` is 0, as a number or a text. */
  pay: (request: Record<string, string>) => Promise<{ errCode: number | string }>;
};

const sdk: Partial<WeChat> | undefined = NativeModules.WeChat;

export const weChat: WeChat = {
  registerApp: async (appId) => sdk?.registerApp?.(appId),
  isInstalled: async () => {
    if (!sdk?.isInstalled) throw new NotInBuild('微信');
    return (await sdk.isInstalled()) === true;
  },
  authorise: async (scope, state) => {
    if (!sdk?.authorise) throw new NotInBuild('微信');
    return sdk.authorise(scope, state);
  },
  pay: async (request) => {
    if (!sdk?.pay) throw new NotInBuild('微信');
    return sdk.pay(request);
  },
};
