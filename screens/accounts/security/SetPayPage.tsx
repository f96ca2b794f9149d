/*
 * Switches the use of a payment password on and off and offers the pages that fit its state. The
 * loaded pair of numbers drives it all: usePassword 0 means in use, setPassword 0 means none has
 * been chosen yet. The switch writes into that loaded data before the server answers, so the rows
 * change at once.
 */
import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { MenuRow, RowGroup, SwitchRow } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { usePersonalInfo } from './usePersonalInfo';

/**
 * Stands in where nothing has loaded: no password chosen and the switch off.
 */
const notInUse = { setPassword: 0, usePassword: 1 };

export default function SetPayPage() {
  const { open } = useNav();
  const { account } = usePersonalInfo();
  const password = useLoaded(
    () => HttpClient.get('userPersonalCenter/getUserPayPasswordInfo', {}),
    notInUse,
  );

  const [onSwitchChange] = useSubmit(async (on: boolean) => {
    // Kept for the way back: going from 1 to 0 shows the rows at once, and a state other than 200
    // restores the pair as it was, which hides them again.
    const before = password.data ?? notInUse;
    password.setData({ ...before, usePassword: on ? 0 : 1 });
    const reply = await HttpClient.post('userPersonalCenter/setUsePassword', { state: on ? 0 : 1 });
    if (reply.state === 200) {
      ToastComponent.show(reply.message);
      return;
    }
    password.setData(before);
  });

  const toSetPayPwdPage = (source: 'set' | 'forget') =>
    open('SetPayPwdPage', { userPhone: account, source });

  return (
    <Screen loaded={password}>
      {({ setPassword, usePassword }) => (
        <>
          <RowGroup>
            <SwitchRow
              name="密码使用状态"
              value={usePassword === 0}
              onValueChange={onSwitchChange}
            />
          </RowGroup>
          {usePassword === 0 && setPassword === 0 && (
            <RowGroup>
              <MenuRow textTitle="设置支付密码" click={() => toSetPayPwdPage('set')} />
            </RowGroup>
          )}
          {usePassword === 0 && setPassword !== 0 && (
            <RowGroup>
              <MenuRow textTitle="修改支付密码" click={() => open('EditPayPwdPage')} />
              <MenuRow textTitle="忘记支付密码" click={() => toSetPayPwdPage('forget')} />
            </RowGroup>
          )}
        </>
      )}
    </Screen>
  );
}
