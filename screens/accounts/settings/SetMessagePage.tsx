/*
 * Shows a switch for each kind of message and saves each change at once. The loaded list holds the
 * codes that are switched off, so a code missing from it is on. A change is shown first and posted
 * afterwards, and a refusal turns just that switch back.
 */
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { RowGroup, SwitchRow } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/** The server knows each category by its place here. */
const categories = [
  'APP弹窗通知',
  '会话消息提醒',
  '订单信息',
  '站内消息',
  '互动消息',
  '系统消息',
] as const;

export default function SetMessagePage() {
  const settings = useLoaded(() => HttpClient.get('userPersonalCenter/getMessageSettings', {}), {
    userMessageList: [0],
  });
  // Works on the newest settings, as a refusal may come after another switch was moved. With [0]
  // loaded, turning 2 and then 4 off gives [0, 2, 4]; if 2 is refused, [0, 4] is left. Taking the
  // code out first keeps it from being listed twice.
  const show = useNewest((messageCode: number, on: boolean) => {
    const others = settings.data?.userMessageList?.filter((code) => code !== messageCode) ?? [];
    settings.setData({ userMessageList: on ? others : [...others, messageCode] });
  });
  const change = async (messageCode: number, on: boolean) => {
    show(messageCode, on);
    const reply = await HttpClient.post('userPersonalCenter/messageSettings', {
      isOpen: on ? 1 : 0,
      messageCode,
    });
    if (reply.state === 200) ToastComponent.show(reply.message);
    else show(messageCode, !on);
  };
  const row = (messageCode: number, off: number[]) => (
    <SwitchRow
      key={messageCode}
      name={categories[messageCode]!}
      value={!off.includes(messageCode)}
      onValueChange={(on) => change(messageCode, on)}
    />
  );
  return (
    <Screen loaded={settings}>
      {({ userMessageList: off = [] }) => (
        <>
          <RowGroup>{row(0, off)}</RowGroup>
          <RowGroup>{[1, 2, 3, 4, 5].map((code) => row(code, off))}</RowGroup>
        </>
      )}
    </Screen>
  );
}
