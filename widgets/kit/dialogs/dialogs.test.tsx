/*
 * Drives the dialogs and toasts as a user would, by label, backdrop and back button, with fake
 * timers in place of real waiting. Dialogs that are shown by rendering go through `show`, which
 * mounts them beside the hosts for overlays and toasts; those opened through a ref are rendered
 * inside `AppFrame`. Time moves only through `pass`, so each expectation belongs to an exact
 * moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppFrame } from '@/app/AppFrame';
import { pressBackdrop } from '@/tests/person';
import { OverlayHost } from '@/widgets/kit/overlays/Overlay';
import { ToastComponent, ToastHost } from '@/widgets/kit/overlays/Toast';
import { AlertDialog } from './AlertDialog';
import type { DialogHandle } from './BaseDialog';
import { CommonDialog } from './CommonDialog';
import { ConfirmDialog } from './ConfirmDialog';

// babel-jest lifts this call above the imports, so the dialogs load the mocked module too, and
// `pressBackButton` reaches the listeners they have registered.
jest.mock('@/platform/backButton');
const { pressBackButton } = jest.requireMock('@/platform/backButton');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (label: string) => fireEvent.press(screen.getByText(label));
/**
 * The async variant lets promise callbacks run between timers, which an action that resolves from
 * a timeout needs; `act` applies the state updates that follow.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** A screen that shows a dialog until it is closed. */
function Screen({ dialog }: { dialog: (close: () => void) => ReactNode }) {
  const [open, setOpen] = useState(true);
  return open && dialog(() => setOpen(false));
}

/**
 * The hosts are siblings of `Screen`, not its children, so a toast can outlive the dialog that
 * raised it.
 */
const show = (dialog: (close: () => void) => ReactNode) =>
  render(
    <View>
      <Screen dialog={dialog} />
      <OverlayHost />
      <ToastHost />
    </View>,
  );

test('a confirmation runs once, stays when refused, and closes on success', async () => {
  // Taken from the front when a timeout ends, so the first run is refused and the second succeeds.
  const answers = [false, true];
  const action = jest.fn(
    () =>
      new Promise<boolean>((resolve) => setTimeout(() => resolve(answers.shift() === true), 1000)),
  );
  show((close) => (
    <ConfirmDialog title="删除订单" content="确定删除?" action={action} onClose={close} />
  ));
  press('确定');
  // The action is still running here: the second press must not start it again, and neither
  // cancelling nor the back button may close the dialog. The back press is nevertheless consumed,
  // hence `true`.
  press('确定');
  press('取消');
  expect(pressBackButton()).toBe(true);
  await pass(1000);
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.getByText('删除订单')).toBeTruthy();
  press('确定');
  await pass(1000);
  expect(action).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('删除订单')).toBeNull();
  // With the dialog closed, nobody handles the back button any more.
  expect(pressBackButton()).toBe(false);
});

type Closing = { closes: boolean; close: () => void };

test.each([
  [
    'a question',
    ({ closes, close }: Closing) => (
      <ConfirmDialog title="提示" content="确定删除?" closesAround={closes} onClose={close} />
    ),
  ],
  [
    'a notice',
    ({ closes, close }: Closing) => (
      <CommonDialog title="提示" isLogin={closes} clickExit={close} />
    ),
  ],
])('a tap beside %s closes it only where it may', async (_, dialog) => {
  for (const closes of [false, true]) {
    show((close) => dialog({ closes, close }));
    await pressBackdrop('提示');
    await pass(500);
    expect(!screen.queryByText('提示')).toBe(closes);
    // The next round mounts afresh; otherwise the dialog left open by `false` would still be
    // found.
    screen.unmount();
  }
});

test('a price range is checked before it is handed over', async () => {
  const issue = jest.fn();
  show(() => (
    <CommonDialog
      isInput
      title="发布订单"
      placeholder1="10.00"
      placeholder2="20.00"
      wrongRange="议价范围不对，请重新修改"
      rightBtnText="议价发布"
      confirmBtn={issue}
    />
  ));
  // The low field is empty, so the suggested 10 counts, and 8 is not above it.
  fireEvent.changeText(screen.getByPlaceholderText('20元'), '8');
  press('议价发布');
  expect(screen.getByText('议价范围不对，请重新修改')).toBeTruthy();
  expect(issue).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByDisplayValue('8'), '15.505');
  await pass(3001);
  press('议价发布');
  // The suggestion arrives without its decimals or unit, and 15.505 is cut to two decimals.
  expect(issue).toHaveBeenCalledWith('10', '15.50');
});

test('the newest toast stays for its own time, also when its screen has gone', async () => {
  show((close) => (
    <CommonDialog
      title="提示"
      btnNum={1}
      cancelBtn={() => {
        ToastComponent.show('保存成功');
        close();
      }}
    />
  ));
  act(() => ToastComponent.show('正在保存'));
  await pass(1900);
  press('关闭');
  // The first toast is now 3800 ms old and the second 1900. Had the first one's timer survived, it
  // would have removed the second early. The further 400 ms bring the second to 2300, past its
  // end.
  await pass(1900);
  expect(screen.queryByText('提示')).toBeNull();
  expect(screen.queryByText('正在保存')).toBeNull();
  expect(screen.getByText('保存成功')).toBeTruthy();
  await pass(400);
  expect(screen.queryByText('保存成功')).toBeNull();
});

test.each([true, false])(
  'the back button leaves a sheet only if it may: %s',
  async (coverClickable) => {
    const dialog = createRef<DialogHandle>();
    const left = jest.fn();
    const sheet = { ref: dialog, coverClickable, onCoverPress: left };
    render(<AlertDialog {...sheet} messageText="删除?" />, { wrapper: AppFrame });
    act(() => void dialog.current?.show());
    await pass(1000);
    act(() => pressBackButton());
    await pass(1000);
    // The pair is whether the sheet has gone and how often `onCoverPress` ran: `[true, 1]` where
    // leaving is allowed, `[false, 0]` where it isn't.
    expect([!screen.queryByText('删除?'), left.mock.calls.length]).toEqual([
      coverClickable,
      Number(coverClickable),
    ]);
  },
);

test('a dialog that is closing takes no further press, and takes them again once reopened', async () => {
  const dialog = createRef<DialogHandle>();
  const answered = jest.fn();
  render(<AlertDialog ref={dialog} messageText="删除?" onPress={answered} />, {
    wrapper: AppFrame,
  });
  // In each round the second press falls into the closing. Round one counts just "ok", round two
  // just the first "cancel", which leaves `[true, false]`.
  for (const [first, second] of [
    ['ok', 'cancel'],
    ['cancel', 'cancel'],
  ] as const) {
    act(() => void dialog.current?.show());
    await pass(1000);
    fireEvent.press(screen.getByText(first));
    fireEvent.press(screen.getByText(second));
    await pass(1000);
  }
  expect(answered.mock.calls.flat()).toEqual([true, false]);
});
