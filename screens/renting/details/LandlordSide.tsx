/*
 * Shows a house to its landlord and lets them take it down, confirm a move-in, revoke a deal or
 * delete it. The house's status picks the foot button, whose code goes into asked; asked opens a
 * dialog, and confirming it calls run, which sends the matching request from the actions table.
 * Afterwards the record is reloaded, or marked deleted in place, and the page follows the new
 * status.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { houseStatus, type HouseRecord } from '@/api/renting/houses';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { PlainBar } from './DetailsBars';
import { Facilities, Photos, Summary } from './HouseBlocks';
import type { SideProps } from './side';
import { StationBlock } from './StationBlock';
import { LandlordStatus } from './StatusBlocks';
import { useHeldReceipt } from './useHeldReceipt';

/**
 * Sends both statuses as the page holds them, so the request tells which state the landlord was
 * acting on. Inside this function houseStatus is the record's field and hides the imported table
 * of the same name.
 */
const seen = ({ beforeStatus, houseId, houseStatus }: HouseRecord) => ({
  beforeStatus,
  houseId,
  houseStatus,
});

/**
 * Undefined for a house without decision info.
 */
const orderOf = (house: HouseRecord) => house.houseLeaserDecideInfoDto?.orderNum;

/**
 * For each code: the words spread into the confirm dialog, the message shown on success, and the
 * request. Adding an entry also widens Asked and what run accepts.
 */
const actions = {
  qrrz: {
    question: {
      title: '确认入住',
      content: '确认租客入住后',
      content2: '中介代理费将支付到服务站',
    },
    done: '确认入住成功',
    // The one request that uses the second argument; run passes it to all of them and the others
    // ignore it.
    send: (house: HouseRecord, fileCode: string) =>
      HttpClient.post('houseLandlord/checkInHouse', {
        ...seen(house),
        orderNum: orderOf(house),
        fileCode,
      }),
  },
  xjfy: {
    question: { title: '下架房源', content: '下架房源后', content2: '将会影响现有租客及后续操作' },
    done: '下架成功',
    send: (house: HouseRecord) =>
      HttpClient.post('houseLandlord/takeOffHouseBaseInfo', { ...seen(house), id: house.id }),
  },
  cxjy: {
    question: { title: '撤销交易', content: '撤销交易后', content2: '订金将原路返回租客账户' },
    done: '撤销交易成功',
    send: (house: HouseRecord) =>
      HttpClient.post('order/status/cancelHouseOrderDeal', {
        houseId: house.houseId,
        orderNum: orderOf(house),
      }),
  },
  scfy: {
    question: { title: '删除房源', content: '删除房源后', content2: '普通用户将无法浏览房源' },
    done: '删除成功',
    send: (house: HouseRecord) => HttpClient.post('houseLandlord/deleteHouseBaseInfo', seen(house)),
  },
};

/** "glfy" only offers the choice between editing and deleting. */
type Asked = keyof typeof actions | 'glfy';

/**
 * Statuses missing here, such as pending or refused, get no foot button. The type claims an entry
 * for any number, so the check before rendering the button is still needed.
 */
const footButtons: Record<number, { label: string; asks: Asked }> = {
  [houseStatus.onOffer]: { label: '下架房源', asks: 'xjfy' },
  [houseStatus.depositPaid]: { label: '确认入住', asks: 'qrrz' },
  [houseStatus.occupied]: { label: '下架房源', asks: 'xjfy' },
  [houseStatus.idle]: { label: '管理房源', asks: 'glfy' },
};

export function LandlordSide({ house, reload, change, back }: SideProps) {
  const { push } = useNav();
  const [asked, setAsked] = useState<Asked>();
  // The initial value is taken on the first render and never updated. It tells a house that was
  // already deleted when opened, which is shown in full, from one deleted on this page, which
  // gives way to the empty state.
  const [openedDeleted] = useState(house.houseStatus === houseStatus.deleted);
  const receipt = useHeldReceipt(house);
  const close = () => setAsked(undefined);

  // Resolves to false when the reply's state is not 200 and to true after success. A missing
  // receipt also gives true, after a message and without sending anything.
  const run = async (code: keyof typeof actions) => {
    if (code === 'qrrz' && !receipt.picture) {
      ToastComponent.show('请上传收据');
      return true;
    }
    // The fallback can't reach qrrz, which has returned above if there is no picture.
    const reply = await actions[code].send(house, receipt.picture ?? '');
    if (reply.state !== 200) return false;
    ToastComponent.show(actions[code].done);
    // Deleting skips the reload and changes the status locally, which leads to the empty state
    // below. The other actions fetch the record again, so the foot button and status block match
    // the new state.
    if (code === 'scfy') change({ ...house, houseStatus: houseStatus.deleted });
    else await reload();
    return true;
  };

  if (house.houseStatus === houseStatus.deleted && !openedDeleted) {
    return (
      <Screen bar={<PlainBar back={back} />} background={colors.surface}>
        <EmptyStateView img="img_no_attention" content="当前房源已删除..." />
      </Screen>
    );
  }
  const button = footButtons[house.houseStatus];
  // Offered in the top bar only while a deposit is paid, so that at this status the landlord can
  // either confirm the move-in below or call the deal off above.
  const revoke = { label: '撤销交易', press: () => setAsked('cxjy') };
  // In the 管理房源 dialog the cancel slot carries the delete choice: it sets asked to scfy, which
  // swaps this dialog for the delete confirmation. Leaving without a choice goes through
  // clickExit.
  return (
    <Screen
      scroll
      style={styles.blocks}
      bar={
        <PlainBar
          back={back}
          action={house.houseStatus === houseStatus.depositPaid ? revoke : undefined}
        />
      }
      foot={
        button && (
          <FootButton color={accents.renting.main} onPress={() => setAsked(button.asks)}>
            {button.label}
          </FootButton>
        )
      }
    >
      <View>
        <Photos house={house} />
        <Summary house={house} />
      </View>
      <StationBlock house={house} />
      <LandlordStatus house={house} receipt={receipt} />
      <Facilities house={house} />
      {asked === 'glfy' && (
        <CommonDialog
          isLogin
          modalEffect={2}
          title="管理房源"
          rightBtnText="编辑房源"
          leftBtnText="删除房源"
          rightBtnStyle={styles.edit}
          confirmBtn={() => {
            // Closes first, or the dialog would still be open on coming back from the edit page.
            close();
            push('AddHousingResourcePage', { houseId: house.houseId });
          }}
          cancelBtn={() => setAsked('scfy')}
          clickExit={close}
        />
      )}
      {asked && asked !== 'glfy' && (
        <ConfirmDialog
          {...actions[asked].question}
          staysOnBack
          btnColor={accents.renting.main}
          action={() => run(asked)}
          onClose={close}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: space.gap },
  edit: { color: accents.renting.main },
});
