import * as SplashScreen from 'expo-splash-screen';

export const keepSplash = () => {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = () => {
  SplashScreen.hideAsync().catch(() => undefined);
};
