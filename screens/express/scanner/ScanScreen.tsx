/*
 * Reads a code and, by role and source, opens a screen with it, hands it back through `refresh`,
 * or offers to join a company. All of it hinges on `armed`: a read clears it, and it is set again
 * when the screen returns to the front, when an offer is declined, or a while after a foreign
 * code. After a join it stays cleared, the screen closes itself, and `refresh` is called on
 * leaving.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { consumerRoles } from '@/api/delivery/deliveryIssuing';
import { staffStates, type JoinCode } from '@/api/enterprise/companyStaff';
import { parcelRoles } from '@/api/station/parcels';
import { useLater } from '@/core/hooks/timers';
import { useSubmit } from '@/core/input/useSubmit';
import { accents, colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { showSystemToast } from '@/core/systemToast';
import { CodeScanner } from '@/widgets/code/CodeScanner';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { readJoinCode } from './joinCode';
import { ScanFrame } from './ScanFrame';

function promptOf({ userRole, source }: ScreenProps<'ScanScreen'>['params']) {
  if (userRole === parcelRoles.customer) return ['将二维码放入框内，即可自动扫描'];
  return source === 'f_b'
    ? ['扫一扫加入该企业']
    : ['请顾客展示取件二维码', '扫描成功后即可完成分类取件'];
}

async function hasAskedToJoin() {
  const { data } = await HttpClient.get('delivery/common/deliveryConsumerInit', {
    deliveryConsumerRole: consumerRoles.personal,
  });
  // `Number(null)` would be 0 and could pass for a real state, whereas NaN equals nothing. Without
  // data the answer is falsy too, so an unanswered question never counts as done.
  return data && Number(data.staffState ?? NaN) === staffStates.asking;
}

/** The app's one scanner: it reads a code at a time and hands it to whatever it was opened for. */
export default function ScanScreen({ params, back }: ScreenProps<'ScanScreen'>) {
  const { push } = useNav();
  const { userRole, source } = params;
  const inFront = useOnTop();
  const [torch, setTorch] = useState(false);
  const [joining, setJoining] = useState<JoinCode>();
  const joined = useRef(false);
  // Tied to leaving and not to the success, so that someone who goes back before the timer does is
  // covered too. The empty text tells the opener that there is no waybill number.
  useLeave(() => joined.current && params.refresh?.(''));

  // A ref, because several reads can arrive before the next render, and state would look unchanged
  // to each of them.
  const armed = useRef(true);
  const arm = () => {
    armed.current = true;
  };
  useEffect(() => {
    if (inFront) armed.current = true;
  }, [inFront]);
  const { later } = useLater();

  const offerToJoin = (text: string) => {
    const code = readJoinCode(text);
    if (code) return setJoining(code);
    ToastComponent.show('无效的企业二维码');
    // The foreign code is probably still in view; ready at once, the scanner would show the same
    // message over and over.
    later(1500, arm);
  };
  const read = (text: string) => {
    // An empty text is passed over without using up the read.
    if (!armed.current || !text) return;
    armed.current = false;
    // Has to stand before the general customer case, which would otherwise take the stocktaking
    // codes as well.
    if (userRole === parcelRoles.customer && source === 'serviceStation') {
      push('StocktakingListPage', { productBarCode: text });
    } else if (userRole === parcelRoles.customer) {
      push('ExpressSearchResult', { expressNumber: text });
    } else if (source === 'f_b') {
      offerToJoin(text);
    } else if (source === 'e_d') {
      // The opener gets the number first and is then returned to, with its field already told.
      params.refresh?.(text);
      back();
    } else push('ScanResultPage', { markingCode: text });
  };

  const [join] = useSubmit(async (code: JoinCode, staffName: string) => {
    if (!staffName.trim()) return showSystemToast('请输入有效的姓名');
    // The key names the company alone and the name goes in as the form, so a corrected name counts
    // as a change to the same request and not as a new one. `isDone` settles the matter if the
    // reply is lost.
    const reply = await makeSure({
      key: `company ${code.deliveryEnterpriseId}`,
      form: staffName,
      send: (how) =>
        HttpClient.post(
          'delivery/enterprise/staff/joinDeliveryEnterprise',
          { ...code, staffName },
          how,
        ),
      isDone: hasAskedToJoin,
    });
    // On failure `joining` is kept, so the dialog stays open for another try.
    if (reply.state !== 200) return;
    // Stays unarmed: the code is still in view, and would be offered again.
    joined.current = true;
    setJoining(undefined);
    ToastComponent.show('成功加入该企业');
    // Leaves the toast half a second before the screen closes.
    later(500, back);
  });
  const decline = () => {
    setJoining(undefined);
    arm();
  };

  return (
    <CodeScanner active={inFront} torch={torch} onRead={read}>
      {inFront && <StatusBar style="light" />}
      <ScanFrame
        forCustomer={userRole === parcelRoles.customer}
        prompt={promptOf(params)}
        torch={torch}
        toggleTorch={() => setTorch(!torch)}
      />
      <ScreenBar title="扫描二维码" tint={colors.textOnAccent} back={back} style={styles.bar} />
      {joining && (
        <CommonDialog
          isInput="name"
          title="确认加入企业"
          placeholder="请输入您的真实姓名"
          leftBtnText="取消"
          rightBtnText="确认"
          btnColor={accents.freight.main}
          confirmBtn={(name) => join(joining, name)}
          cancelBtn={decline}
          clickExit={decline}
        />
      )}
    </CodeScanner>
  );
}

/**
 * Taken out of the layout and transparent, so the bar lies on the shade instead of pushing the
 * frame down.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, backgroundColor: 'transparent' },
});
