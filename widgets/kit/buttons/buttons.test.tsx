/*
 * Checks that a grey `GradientButton` calls nothing, and that the first press after it is enabled
 * gets through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GradientButton } from './GradientButton';

const press = (label: string) => fireEvent.press(screen.getByText(label));

test('a disabled button ignores presses and accepts the first one once enabled', () => {
  const send = jest.fn();
  const { rerender } = render(
    <GradientButton click={send} Islighten={false}>
      发送
    </GradientButton>,
  );
  press('发送');
  expect(send).not.toHaveBeenCalled();
  // `Islighten` is true when left out. The handler stays the same, so the count covers both
  // presses.
  rerender(<GradientButton click={send}>发送</GradientButton>);
  press('发送');
  expect(send).toHaveBeenCalledTimes(1);
});
