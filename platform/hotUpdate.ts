import Constants from 'expo-constants';
import {
  cacheDirectory,
  createDownloadResumable,
  getContentUriAsync,
} from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';
import * as Updates from 'expo-updates';
import { Platform } from 'react-native';

import type { HotUpdateService, UpdateAnswer } from './hotUpdateService';
import { openLink } from './openLink';

/** A published update says what it is in `extra.release` of its app config. */
type Manifest = {
  extra?: { expoClient?: { version?: string; extra?: { release?: UpdateAnswer } } };
};

// The library tells a share, not bytes.
const total = 1000;
const grantReadPermission = 1;

/** Only signed packages run: `app.config.js` switches the library on with its certificate or not at all. */
export const hotUpdate: HotUpdateService = {
  isAvailable: Updates.isEnabled,
  packageVersion: Updates.runtimeVersion || (Constants.expoConfig?.version ?? ''),
  // The library keeps an update by itself once its first screen was drawn.
  startFlags: async () => ({ isFirstTime: false, isRolledBack: Updates.isEmergencyLaunch }),
  markSuccess: () => {},

  // The key travels in the headers that the build was made with.
  async checkUpdate() {
    const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
    if (!isAvailable) return { upToDate: true };
    const config = (manifest as Manifest).extra?.expoClient;
    const release = config?.extra?.release;
    return { update: !release?.expired, name: config?.version, ...release };
  },

  async downloadUpdate(_answer, report) {
    const listening = Updates.addUpdatesStateChangeListener(({ context }) =>
      report({ received: Math.round(context.downloadProgress * total), total }),
    );
    const { manifest } = await Updates.fetchUpdateAsync().finally(() => listening.remove());
    if (!manifest) throw new Error('The update was withdrawn');
    report({ received: total, total });
    return manifest.id;
  },
  switchVersion: () => Updates.reloadAsync(),
  // What was fetched runs from the next start on.
  switchVersionLater: () => {},

  async reinstall(downloadUrl, report) {
    if (Platform.OS !== 'android' || !downloadUrl.endsWith('.apk'))
      return void openLink(downloadUrl);
    const download = createDownloadResumable(
      downloadUrl,
      `${cacheDirectory}update.apk`,
      {},
      (now) => report({ received: now.totalBytesWritten, total: now.totalBytesExpectedToWrite }),
    );
    const file = await download.downloadAsync();
    if (file?.status !== 200) throw new Error('The package did not come');
    // Android installs it over this app only if both are signed with the same key.
    await startActivityAsync('android.intent.action.VIEW', {
      data: await getContentUriAsync(file.uri),
      type: 'application/vnd.android.package-archive',
      flags: grantReadPermission,
    });
  },
};
