/*
 * Lets a station check a house: approve or refuse a pending one, or withdraw one that is on offer.
 * Approving sends the new status at once, while refusing and withdrawing first load a list of
 * reasons, and the sheet's answer passes through refuse before it is sent. A successful check
 * reloads the house, and its new status decides which buttons remain.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Reason } from '@/api/renting/houseLetting';
import { houseStatus } from '@/api/renting/houses';
import { useSubmit } from '@/core/input/useSubmit';
import { accents, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { otherReason } from '@/widgets/kit/overlays/ReasonSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ReasonPickerView } from '../house/ReasonPickerView';
import { PlainBar } from './DetailsBars';
import { Facilities, Owner, Photos, Summary } from './HouseBlocks';
import type { SideProps } from './side';
import { StationStatus } from './StatusBlocks';

/**
 * The keys are also the button labels and the title of the sheet, so rewording one changes what
 * the keeper reads in both places.
 */
const reasonLists = {
  信息有误: 'code/getServiceStationReviewReason',
  撤销房源: 'code/getServiceStationRevokeReason',
} as const;

/**
 * Turns each run of blanks or line breaks into one space: "a  b\nc" becomes "a b c". A space at
 * either end survives here and is trimmed in refuse.
 */
const inOneLine = (typed: string) => typed.replace(/\s+/g, ' ');

export function StationSide({ house, reload, back }: SideProps) {
  // Holds title and reasons together and is undefined while the sheet is closed, so the sheet
  // can't open before its list has arrived.
  const [refusing, setRefusing] = useState<{ title: string; list: Reason[] }>();

  const [askWhy, asking] = useSubmit(async (title: keyof typeof reasonLists) => {
    const reply = await HttpClient.get(reasonLists[title], {});
    if (reply.state === 200) setRefusing({ title, list: reply.data });
  });

  const [check, checking] = useSubmit(async (to: 1 | 2, failReason: string) => {
    const reply = await HttpClient.post('houseServiceStation/checkHouseStatus', {
      serviceId: house.serviceId,
      houseId: house.houseId,
      houseStatus: to,
      failReason,
    });
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    // Awaited so that the submission lasts until the fresh status is in; otherwise the buttons for
    // the old one could be pressed again.
    await reload();
  });

  // Both early returns come before the sheet is closed, so the keeper can correct the input. With
  // 其他原因 a remark of blanks trims to nothing and is turned down; with a listed reason the remark
  // is ignored.
  const refuse = (reason: string | undefined, remark: string) => {
    if (!reason) return ToastComponent.show('请选择认证失败原因');
    const failReason = reason === otherReason ? remark.trim() : reason;
    if (!failReason) return ToastComponent.show('请输入其他原因的理由！');
    setRefusing(undefined);
    check(houseStatus.refused, failReason);
  };

  const pending = house.houseStatus === houseStatus.pending;
  const wrong = { label: '信息有误', press: () => askWhy('信息有误') };
  // A pending house has 信息有误 in the bar and 真实房源 in the foot; one on offer has just 撤销房源. The foot
  // button shows the loading of reasons as busy only when not pending, because for a pending house
  // that request came from the bar.
  return (
    <Screen
      scroll
      style={styles.blocks}
      bar={<PlainBar back={back} action={pending && !checking ? wrong : undefined} />}
      foot={
        (pending || house.houseStatus === houseStatus.onOffer) && (
          <FootButton
            color={accents.errand.main}
            busy={checking || (asking && !pending)}
            onPress={() => {
              if (checking) return;
              // Approval needs no reason. Withdrawing goes the same way as refusing and ends in
              // the refused status too; the two differ in the list of reasons.
              if (pending) check(houseStatus.onOffer, '');
              else askWhy('撤销房源');
            }}
          >
            {pending ? '真实房源' : '撤销房源'}
          </FootButton>
        )
      }
    >
      <View>
        <Photos house={house} />
        <Summary house={house} />
      </View>
      <Owner house={house} />
      <StationStatus house={house} />
      <Facilities house={house} />
      {refusing && (
        <ReasonPickerView
          {...refusing}
          rule={inOneLine}
          cancleReason={() => setRefusing(undefined)}
          sureReason={refuse}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ blocks: { gap: space.gap } });
