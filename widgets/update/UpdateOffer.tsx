/*
 * Leads through an update: the offer, the download with its progress, then the question about
 * restarting. If `found` asks for a reinstall, the button fetches the whole package instead and
 * the question is never reached. Closing remembers which offer was declined, so a new `found`
 * object is offered again.
 */
import { useState } from 'react';

import { useSubmit } from '@/core/input/useSubmit';
import { colors } from '@/core/look/theme';
import { hotUpdate } from '@/platform/hotUpdate';
import type { Progress } from '@/platform/hotUpdateService';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { Found } from './useAppUpdate';
import { saveVersion } from './versions';
import { VersionUpdateDialog } from './VersionUpdateDialog';

const mustReinstall = '您的应用版本已更新，请点击下方按钮立即更新或者前往应用商店下载新的版本！';

const tellFailure = () => ToastComponent.show('更新失败，已回到原版本！');
/**
 * A total of 0 doesn't count, otherwise 0 of 0 would pass for a finished download.
 */
const isWhole = ({ received, total }: Progress) => total > 0 && received === total;

/** From the offer over the download to the restart. A download goes on when its dialog is closed. */
export function UpdateOffer({ found }: { found: Found }) {
  const { answer, reinstall } = found;
  const [declined, setDeclined] = useState<Found>();
  const [progress, setProgress] = useState<Progress>();
  const [downloaded, setDownloaded] = useState<string>();

  const close = () => {
    setDeclined(found);
    setDownloaded(undefined);
  };
  // Reports are also kept in a plain array, because the `progress` this function sees is the one
  // from the render it was made in.
  const [doUpdate, downloading] = useSubmit(async () => {
    const reports: Progress[] = [];
    const id = await hotUpdate
      .downloadUpdate(answer, (now) => {
        reports.push(now);
        setProgress(now);
      })
      .catch(tellFailure);
    // After a failure `id` is what `tellFailure` returned, not a text. An id alone is not enough
    // either: if the last report was 90 of 100, or none came, no restart is offered.
    if (typeof id !== 'string' || !reports.slice(-1).some(isWhole)) return;
    setProgress(undefined);
    setDownloaded(id);
  });
  const [upLoad] = useSubmit(async () => {
    if (!answer.downloadUrl) return;
    await hotUpdate
      .reinstall(answer.downloadUrl, (now) => setProgress(isWhole(now) ? undefined : now))
      .catch(tellFailure);
  });
  const restart = async (id: string) => {
    close();
    // Saved before the switch, because the restart ends the running code.
    await saveVersion(answer.name ?? '');
    await hotUpdate.switchVersion(id).catch(tellFailure);
  };

  // Stands before the check for a declined offer, so a download that ends after its dialog was
  // closed still asks about the restart.
  if (downloaded !== undefined) {
    return (
      <CommonDialog
        isTitle={false}
        isLogin
        content="更新完毕，是否重启应用?"
        leftBtnText="下次启动"
        rightBtnText="立即重启"
        btnColor={colors.price}
        cancelBtn={() => {
          close();
          hotUpdate.switchVersionLater(downloaded);
        }}
        confirmBtn={() => void restart(downloaded)}
        clickExit={close}
      />
    );
  }
  if (declined === found) return null;
  return (
    <VersionUpdateDialog
      versionInfo={reinstall ? '' : answer.name}
      description={reinstall ? mustReinstall : answer.description}
      isCanDelete={!reinstall}
      progress={progress}
      doUpdate={reinstall ? upLoad : doUpdate}
      ClickExit={() => {
        // After a failure the next offer has its button again.
        if (!downloading) setProgress(undefined);
        close();
      }}
    />
  );
}
