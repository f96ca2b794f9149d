export type UpdateAnswer = {
  /** The installed package is too old for any update; `downloadUrl` has a new one. */
  expired?: boolean;
  /** The newest package's version. */
  currentVersion?: string;
  downloadUrl?: string;
  upToDate?: boolean;
  update?: boolean;
  name?: string;
  description?: string;
};

export type Progress = { received: number; total: number };

/** What the app needs of a hot-update service. What can fail rejects. */
export type HotUpdateService = {
  /** False in a build that has no service. */
  isAvailable: boolean;
  packageVersion: string;
  startFlags: () => Promise<{ isFirstTime: boolean; isRolledBack: boolean }>;
  markSuccess: () => void;
  checkUpdate: (appKey: string) => Promise<UpdateAnswer>;
  /** Resolves with what names the update to the two that switch. */
  downloadUpdate: (answer: UpdateAnswer, report: (progress: Progress) => void) => Promise<string>;
  /** Restarts the app. */
  switchVersion: (id: string) => Promise<void>;
  switchVersionLater: (id: string) => void;
  /** Installs the package where the phone can; otherwise the system opens the link. */
  reinstall: (downloadUrl: string, report: (progress: Progress) => void) => Promise<void>;
};
