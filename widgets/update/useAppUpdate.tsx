import { useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { hotUpdateConfig } from '@/core/settings';
import { hotUpdate } from '@/platform/hotUpdate';
import type { UpdateAnswer } from '@/platform/hotUpdateService';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { isGreater } from './versions';

const hasService = () => hotUpdate.isAvailable && hotUpdateConfig.android.appKey !== '';

/** Confirms the update that this start has switched in, or tells that it was undone. */
export async function reportStart() {
  if (!hasService()) return;
  const flags = await hotUpdate.startFlags().catch(() => undefined);
  if (flags?.isFirstTime) hotUpdate.markSuccess();
  else if (flags?.isRolledBack) ToastComponent.show('刚刚更新失败了，已回到原版本！');
}

/** What the service has that is newer, with the code that offers it. */
export async function findUpdate() {
  if (!hasService()) return undefined;
  try {
    const answer = await hotUpdate.checkUpdate(hotUpdateConfig.android.appKey);
    const reinstall =
      !!answer.expired && isGreater(answer.currentVersion, hotUpdate.packageVersion);
    if (!reinstall && (answer.upToDate || !answer.update)) return undefined;
    const { UpdateOffer } = await import('./UpdateOffer');
    return { answer, reinstall, UpdateOffer };
  } catch {
    ToastComponent.show('更新检查失败');
    return undefined;
  }
}

export type Found = { answer: UpdateAnswer; reinstall: boolean };

/** `checkUpdate` offers what is newer; the screen draws `dialogs`. */
export function useAppUpdate() {
  const [found, setFound] = useState<Awaited<ReturnType<typeof findUpdate>>>();
  const checkUpdate = useNewest(async () => {
    const newer = await findUpdate();
    if (newer) setFound(newer);
  });
  return { checkUpdate, dialogs: found && <found.UpdateOffer found={found} /> };
}
