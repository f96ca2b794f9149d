/*
 * Edits one notice and saves it either to the station's shop or to a life circle, depending on
 * `params.source`. The header action and the keyboard's submit key run the same `save`, which
 * trims the text, posts it, and leaves the page after state 200. State 819 keeps the page open
 * under a warning, so the text can be changed and sent again.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { singleBlanks } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';

const box = { marginTop: space.gap, padding: space.edge, backgroundColor: colors.surface };

/** The notice of a station's shop, or of its life circle. */
export default function EditAnnouncementPage({
  params,
  back,
}: ScreenProps<'EditAnnouncementPage'>) {
  const [text, setText] = useState(params.noticeContent ?? '');
  const [warned, setWarned] = useState(false);

  const [save] = useSubmit(async () => {
    const notice = text.trim();
    // Blanks alone trim to nothing and are stopped here, before a request goes out.
    if (!notice) {
      ToastComponent.show('请输入公告内容');
      return;
    }
    Keyboard.dismiss();
    // Anything but 'life' as the source, including none, updates the shop.
    const reply = await (params.source === 'life'
      ? HttpClient.post('station/updateServiceStationLifeCircle', {
          lifeCircleId: params.serviceStationLifeCircleId ?? '',
          notice,
        })
      : HttpClient.post('station/serverStationInformationUpdate', { notice }));
    // Set from each reply, so a later attempt that isn't answered 819 also clears the warning.
    setWarned(reply.state === 819);
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    back();
  });
  useHeaderActions({ switchRight: save });

  return (
    <Screen>
      <CountedInput
        placeholder="请输入..."
        text={text}
        rule={singleBlanks}
        maxLength={60}
        height={scaleSize(90)}
        returnEnds
        style={box}
        onChangeText={setText}
        onSubmitEditing={() => save()}
      />
      {warned && <SensitiveContentWarning closesAround onClose={() => setWarned(false)} />}
    </Screen>
  );
}
