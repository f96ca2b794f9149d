/*
 * Opens the pickers through their handles, taps entries and buttons by their text, and checks what
 * the callbacks receive. Opening and turning take time, so the tests run on fake timers and let
 * them pass after each step. One component is kept and rendered again with other props, which
 * shows what carries over from one opening to the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';

import { AppFrame } from '@/app/AppFrame';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CustomPicker } from './CustomPicker';
import { MonthPicker } from './DatePicker';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const show = (picker: ReactElement) => render(picker, { wrapper: AppFrame });
/**
 * The async form also lets promises settle between timers, and `act` applies the state changes
 * that follow.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = async (label: string) => {
  fireEvent.press(screen.getByText(label));
  await pass(500);
};

async function open(picker: React.RefObject<DialogHandle | null>) {
  act(() => void picker.current?.show());
  await pass(500);
}

test('a picker hands over what its wheels were turned to in this opening', async () => {
  const picker = createRef<DialogHandle>();
  const choose = jest.fn();
  // Entries may be objects or plain strings; the callback gets the chosen object itself, not its
  // text.
  const reasons = [{ codeValue: '质量问题' }, { codeValue: '发错货' }];
  const { rerender } = show(
    <CustomPicker ref={picker} list={reasons} list1={['退款', '换货']} onPickerConfirm={choose} />,
  );
  await open(picker);
  await press('发错货');
  await press('确定');
  expect(choose).toHaveBeenLastCalledWith(reasons[1], '', '');

  await open(picker);
  await press('换货');
  await press('取消');
  expect(choose).toHaveBeenCalledTimes(1);
  // No wheel is turned in this opening, so '' is reported, neither the first entry nor an earlier
  // pick.
  rerender(<CustomPicker ref={picker} list={['不想要了', '买错了']} onPickerConfirm={choose} />);
  await open(picker);
  await press('确定');
  expect(choose).toHaveBeenLastCalledWith('', '', '');
});

test('a turning wheel that is confirmed reports the entry that it shows', async () => {
  const picker = createRef<DialogHandle>();
  const choose = jest.fn();
  show(<CustomPicker ref={picker} list={['一', '二', '三', '四']} onPickerConfirm={choose} />);
  await open(picker);
  // Not `press`, which would wait 500 ms: after 60 ms the wheel is still under way when confirm is
  // tapped.
  fireEvent.press(screen.getByText('四'));
  await pass(60);
  const shown = screen.getByRole('adjustable').props['aria-valuetext'];
  // How far it has come is left open, but it must have left its first entry, 一.
  expect(['二', '三', '四']).toContain(shown);
  await press('确定');
  expect(choose).toHaveBeenLastCalledWith(shown, '', '');
});

test('the month filter starts at its month, wherever another was left, and reports a new one', async () => {
  const picker = createRef<DialogHandle>();
  const load = jest.fn();
  const { rerender } = show(<MonthPicker ref={picker} accent="#FA4B4B" onPick={load} />);
  await open(picker);
  await press('确定');
  // The confirmed opening before left its own month as the remembered one; a given month has to
  // win over it.
  rerender(<MonthPicker ref={picker} accent="#FA4B4B" month="2024-11" onPick={load} />);
  await open(picker);
  await press('确定');
  expect(load).toHaveBeenLastCalledWith('2024-11');
  await open(picker);
  // The month is turned first and must survive the change of year: 2024-11, then 2024-10, then
  // 2023-10.
  await press('10月');
  await press('2023年');
  await press('确定');
  expect(load).toHaveBeenLastCalledWith('2023-10');
});
