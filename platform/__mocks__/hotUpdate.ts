import type { HotUpdateService } from '../hotUpdateService';

/** A service with nothing new; tests spy on what they need. */
export const hotUpdate: HotUpdateService = {
  isAvailable: true,
  packageVersion: '1.0.5',
  startFlags: async () => ({ isFirstTime: false, isRolledBack: false }),
  markSuccess: () => {},
  checkUpdate: async () => ({ upToDate: true }),
  downloadUpdate: async () => '',
  switchVersion: async () => {},
  switchVersionLater: () => {},
  reinstall: async () => {},
};
