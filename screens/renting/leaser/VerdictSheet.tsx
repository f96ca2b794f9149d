/*
 * Asks the leaser whether a viewed house suits them, takes a remark and posts both. The parent
 * raises the sheet by passing a viewing and lowers it in onClose. The choice and the remark live
 * here, while the viewing itself is handed to submit at the press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LeaserViewing } from '@/api/renting/houses';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { timeText } from '../house/houseFacts';
import { OptionButtons } from '../house/OptionButtons';
import { Remark } from './Remark';

type Props = {
  /** The sheet is up while there is one; what was entered stays for the next. */
  viewing?: LeaserViewing;
  /**
   * Must clear viewing in the parent, as the sheet has no open flag of its own.
   */
  onClose: () => void;
};

/** What the leaser thinks of a house after the viewing. */
export function VerdictSheet({ viewing, onClose }: Props) {
  // Starts as suitable. 合适 is option 0 on screen but is sent as intentionType 1, and 不合适, option
  // 1, is sent as 0.
  const [suits, setSuits] = useState(true);
  const [checkComment, setComment] = useState('');
  const [submit, busy] = useSubmit(
    async ({ id, houseId, serviceId, reserveTime }: LeaserViewing) => {
      // checkTime is the time agreed for the viewing, not the moment of judging; reserveNum is the
      // viewing's id.
      const reply = await HttpClient.post('houseLeaser/saveHouseRecordInfo', {
        houseId,
        serviceId,
        reserveNum: id,
        checkTime: timeText(reserveTime),
        checkComment,
        intentionType: suits ? 1 : 0,
      });
      // Closing comes before the state is looked at, so a refusal closes the sheet too and only
      // the toast is missing.
      onClose();
      if (reply.state === 200) ToastComponent.show('评论成功');
    },
  );
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (!viewing) return null;
  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.form}>
        <View style={styles.intention}>
          <Text variant="label">标明意向</Text>
          <OptionButtons
            options={['合适', '不合适']}
            chosen={suits ? 0 : 1}
            choose={(index) => setSuits(index === 0)}
          />
        </View>
        <Remark text={checkComment} onChangeText={setComment} />
      </View>
      <WideButton
        shape="square"
        color={accents.renting.main}
        busy={busy}
        onPress={() => submit(viewing)}
      >
        提交评论
      </WideButton>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.edge, paddingHorizontal: space.edge, paddingVertical: scaleSize(16) },
  intention: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
