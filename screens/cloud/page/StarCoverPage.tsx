/*
 * Shows the owner's star list cover and replaces it. Opening the page fetches the cover for the
 * given key, or goes straight to the picker when there is no key. A picked picture is displayed
 * while it is being sent; success turns it into the saved one and passes its key to `useHandBack`,
 * which tells the opener on leaving, or later if the reply comes later.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { useHandBack } from './useHandBack';

/**
 * A ratio of 2 to 3 (351 to 526.5), used for cropping as well as for display, so the picked
 * picture fills the cover without distortion.
 */
const frame = { width: (SCREEN_WIDTH * 351) / 375, height: (SCREEN_WIDTH * 526.5) / 375 };

export default function StarCoverPage({ params }: ScreenProps<'StarCoverPage'>) {
  const { starListPicture = '', returnStarPictureId } = params;
  const [saved, setSaved] = useState('');
  // The picture on its way to the server, or '' when there is none. It is kept apart from `saved`
  // so that a failed upload can fall back to the earlier cover.
  const [sending, setSending] = useState('');
  const [refused, setRefused] = useState(false);
  const changeKey = useHandBack(starListPicture, returnStarPictureId);

  const [save, saving] = useSubmit(async (userStarListPicture: string) => {
    setSending(userStarListPicture);
    const reply = await HttpClient.post('cloudStore/updateUserStarListPicture', {
      userStarListPicture,
    });
    // Cleared before the state is looked at, so a refused picture disappears whatever the reason,
    // and `saved` shows again.
    setSending('');
    if (reply.state === 819) setRefused(true);
    if (reply.state !== 200) return;
    setSaved(userStarListPicture);
    if (reply.data) changeKey(() => reply.data);
    ToastComponent.show('修改成功');
  });
  // Picking isn't one at a time: a picker that a browser refused to open never ends.
  const pick = async () => {
    if (saving) return;
    const [picked] = await pickPictures({ crop: frame });
    if (picked) save(picked);
  };
  const begin = useNewest(async () => {
    if (!starListPicture) return pick();
    const { data } = await HttpClient.get('cloudStore/getUserStarListPicture/:key', {
      key: starListPicture,
    });
    // The reply may come after a new cover was already saved. A value that is already there wins,
    // so the old picture can't replace the newer one.
    setSaved((newer) => newer || (data ?? ''));
  });
  // `void` keeps the promise from being returned to React, which accepts nothing but a cleanup
  // function from an effect.
  useEffect(() => void begin(), [begin]);
  useHeaderActions({ switchRight: () => void pick() });

  const uri = sending || saved;
  return (
    <Screen scroll style={styles.page}>
      {!!uri && (
        <View>
          <Image accessibilityLabel="封面" source={{ uri }} style={styles.cover} />
          {saving && <BusyCover />}
        </View>
      )}
      {refused && <SensitiveContentWarning closesAround onClose={() => setRefused(false)} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: 12 },
  cover: { ...frame, borderRadius: 4 },
});
