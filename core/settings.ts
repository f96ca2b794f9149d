/** Settings of the build; `.env.example` tells what each is for. */
export const settings = {
  apiBase: process.env.EXPO_PUBLIC_API_BASE ?? '',
  signatureSalt: process.env.EXPO_PUBLIC_SIGNATURE_SALT ?? '',
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES ?? '',
  ownerName: process.env.EXPO_PUBLIC_OWNER_NAME || 'Tavimo',
  /** Built to talk to the sandbox: testers may open any route. */
  sandbox: process.env.EXPO_PUBLIC_SANDBOX === '1',
} as const;

export const hotUpdateConfig = {
  android: {
    appId: process.env.EXPO_PUBLIC_HOT_UPDATE_APP_ID ?? '',
    // The sandbox's service takes any key.
    appKey: process.env.EXPO_PUBLIC_HOT_UPDATE_APP_KEY || (settings.sandbox ? 'sandbox' : ''),
  },
};
