import { NativeModules } from 'react-native';

/** Under the name `WeChat` a build may hold WeChat's SDK. */
type WeChat = {
  registerApp: (appId: string) => Promise<unknown>;
  isInstalled: () => Promise<boolean>;
  /** Asks the user to let the app know who they are; fails when they refuse. */
  authorise: (scope: string, state: string) => Promise<{ code: string; state: string }>;
  /** Takes the server's request as it came; paid when `errCode` is 0, as a number or a text. */
  pay: (request: Record<string, string>) => Promise<{ errCode: number | string }>;
};

const sdk: Partial<WeChat> | undefined = NativeModules.WeChat;

export const weChat: WeChat = {
  registerApp: async (appId) => sdk?.registerApp?.(appId),
  isInstalled: async () => (await sdk?.isInstalled?.()) === true,
  authorise: async (scope, state) => {
    if (!sdk?.authorise) throw new Error('this build has no WeChat');
    return sdk.authorise(scope, state);
  },
  pay: async (request) => {
    if (!sdk?.pay) throw new Error('this build has no WeChat');
    return sdk.pay(request);
  },
};
