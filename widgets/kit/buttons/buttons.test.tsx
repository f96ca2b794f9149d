import { fireEvent, render, screen } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { GradientButton } from './GradientButton';

const press = (label: string) => fireEvent.press(screen.getByText(label));

beforeEach(() => jest.useFakeTimers());

test('a press is ignored until its window has passed, counted from the last accepted one', () => {
  const pay = jest.fn();
  render(<GradientButton click={pay}>支付</GradientButton>);
  const acceptedAt = [0, 1500, 1500, 1].map((wait) => {
    moveClock(wait);
    press('支付');
    return pay.mock.calls.length;
  });
  expect(acceptedAt).toEqual([1, 1, 1, 2]);
});

test('a disabled button ignores presses and accepts the first one once enabled', () => {
  const send = jest.fn();
  const { rerender } = render(
    <GradientButton click={send} Islighten={false}>
      发送
    </GradientButton>,
  );
  press('发送');
  expect(send).not.toHaveBeenCalled();
  rerender(<GradientButton click={send}>发送</GradientButton>);
  press('发送');
  expect(send).toHaveBeenCalledTimes(1);
});
