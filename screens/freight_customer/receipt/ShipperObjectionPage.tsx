/*
 * Takes a reason and up to four pictures for a dispute over a freight order and sends them for
 * either party. The title in the navigation parameters settles the role, and the role settles both
 * how success is recognised and where the user goes next. The send action has no button in the
 * body; it is registered with the header. After success an owner is led on to the details of the
 * dispute, while a driver returns to the page before, whose refresh is called if it gave one.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import { firstFailure } from '@/core/input/firstFailure';
import { noBlanksAlone } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { accents, colors, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { OrderBox } from '@/widgets/freight/OrderBox';
import { isArbitrated } from '@/widgets/freight/orderModel';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { withLastKept, withoutPhoto } from '@/widgets/kit/pictures/photoList';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

/**
 * Limits both the tiles and the list of picked pictures. The tile text 最多四张 spells the number out
 * and has to change with it.
 */
const mostPictures = 4;

/** The owner's objection to a delivery, or the driver's answer to it. */
export default function ShipperObjectionPage({
  params,
  back,
}: ScreenProps<'ShipperObjectionPage'>) {
  const { open } = useNav();
  const leadOn = useLeadOn('提交成功');
  const { orderNum } = params;
  // The title is what tells the two parties apart. If a caller reworded 货主异议 without a change
  // here, an owner's objection would be sent as the driver's.
  const userRole = params.title === '货主异议' ? deliveryRoles.customer : deliveryRoles.provider;
  const [reason, setReason] = useState('');
  const [pictures, setPictures] = useState<string[]>([]);

  // Goes back first and refreshes second. The receipt page passes its own back as refresh, so the
  // order closes this page and then that one.
  function finish() {
    back();
    params.refresh?.();
  }

  const [submit, busy] = useSubmit(async () => {
    // A reason and at least one picture are both required; without them a toast says what is
    // lacking and nothing is sent.
    const failure = firstFailure([
      [!reason, '请输入您的异议'],
      [!pictures.length, '请上传异议图片'],
    ]);
    if (failure) return ToastComponent.show(failure);
    const objection = {
      orderNum,
      userRole,
      arbitrationReason: reason,
      arbitrationPictureCodeList: pictures,
    };
    // The key holds the whole objection: the same content tried again keeps its key, while a
    // changed word or picture makes a new one.
    const reply = await makeSure({
      key: `objection ${JSON.stringify(objection)}`,
      send: (how) => HttpClient.post('order/status/deliveryOrderArbitration', objection, how),
      // Looks the outcome up in the order. For the owner an arbitrated status is enough. The
      // driver answers a dispute that is already open, so that status alone would prove nothing,
      // and the step must also be above 0: step 0 gives false, step 1 true.
      isDone: async () => {
        const { data } = await HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
          ...(await readWhereabouts()),
          orderNum,
          userRole: userRole || undefined,
        });
        // The driver's answer ends the first step of the dispute.
        return (
          data &&
          isArbitrated(Number(data.orderStatus)) &&
          (userRole === deliveryRoles.customer || Number(data.arbitrationStep) > 0)
        );
      },
    });
    if (reply.state !== 200) return;
    if (userRole !== deliveryRoles.customer) return finish();
    // finish is handed over twice, to the details page as its refresh and to leadOn as its second
    // argument, so this page can be closed from either.
    leadOn(() => open('ArbitrationDetailsPage', { orderNum, userRole, refresh: finish }), finish);
  });
  useHeaderActions({ switch: submit });

  async function addPictures() {
    const picked = await pickPictures({ count: Infinity });
    // The picker is opened without a limit, so the list is cut to four here. The updater form
    // matters because picking takes time: the new pictures join the list held when the picker
    // returns, not the one from the moment of the tap.
    setPictures((held) => withLastKept(held, picked, mostPictures));
  }

  return (
    <Screen scroll>
      <OrderBox style={styles.box}>
        <CountedInput
          text={reason}
          rule={noBlanksAlone}
          maxLength={200}
          height={scaleSize(150)}
          returnEnds
          placeholder="请输入您的异议"
          style={styles.reason}
          onChangeText={setReason}
        />
        <PhotoTiles
          pictures={pictures}
          most={mostPictures}
          width={SCREEN_WIDTH - 4 * space.edge}
          color={accents.freight.main}
          addText="最多四张"
          onAdd={addPictures}
          onDelete={(index) => setPictures(withoutPhoto(pictures, index))}
        />
      </OrderBox>
      {busy && <ActivityIndicator color={colors.textFaint} style={styles.sending} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  box: { paddingBottom: space.edge },
  reason: { paddingHorizontal: 0, backgroundColor: colors.surface },
  sending: { marginTop: scaleSize(24) },
});
