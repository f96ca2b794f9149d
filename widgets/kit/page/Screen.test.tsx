/*
 * Runs `useLoaded` and `Screen` together against replies that the tests hold back. Each load
 * leaves its `resolve` in `answers`, so an index there is the number of the request, and a test
 * can answer late or out of order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Reply } from '@/api';
import { Text } from '@/core/look/Text';
import { Screen } from './Screen';
import { useLoaded } from './useLoaded';

let answers: ((reply: Reply<string>) => void)[] = [];

function Order() {
  const order = useLoaded<string>(() => new Promise((resolve) => answers.push(resolve)));
  return (
    <Screen loaded={order} scroll onRefresh={order.reload}>
      {(name) => <Text>{name}</Text>}
    </Screen>
  );
}

/**
 * The second argument turns a failed first load into a ready one with this name, still marked as
 * missed.
 */
function Waiting() {
  const name = useLoaded<string>(() => new Promise((resolve) => answers.push(resolve)), '无名');
  return <Screen loaded={name}>{(shown) => <Text>{shown}</Text>}</Screen>;
}

/**
 * Nothing stands in for the data here, so the page falls back by itself; `fills` brings the retry
 * line without holding the content back.
 */
function NotWaiting() {
  const name = useLoaded<string>(() => new Promise((resolve) => answers.push(resolve)));
  return (
    <Screen fills={name}>
      <Text>{name.data ?? '无名'}</Text>
    </Screen>
  );
}

/**
 * Without a name the request fails with state 0.
 */
const answer = (request: number, name?: string) =>
  act(async () =>
    answers[request]?.(
      name === undefined ? { state: 0, message: '' } : { state: 200, message: '', data: name },
    ),
  );

test('a page opens with a spinner, can be tried again, and keeps what it has', async () => {
  answers = [];
  render(<Order />);
  expect(screen.getByLabelText('正在加载')).toBeTruthy();
  await answer(0);
  fireEvent.press(screen.getByText('重试'));
  expect(screen.getByLabelText('正在加载')).toBeTruthy();
  await answer(1, '订单一');

  fireEvent(screen.getByText('订单一'), 'refresh');
  await answer(2);
  expect(screen.getByText('订单一')).toBeTruthy();
  // These pulls are requests 3 and 4. The newer is answered first, so the late reply to 3 is
  // dropped.
  fireEvent(screen.getByText('订单一'), 'refresh');
  fireEvent(screen.getByText('订单一'), 'refresh');
  await answer(4, '订单三');
  await answer(3, '订单二');
  expect(screen.getByText('订单三')).toBeTruthy();
});

test.each([Waiting, NotWaiting])(
  'a page that is of use without its data offers to load it again until it has come: %p',
  async (Page) => {
    answers = [];
    render(<Page />);
    // Request 0 is the opening load and 1 the first retry; the second press sends 2.
    for (const request of [0, 1]) {
      expect(screen.queryByText('加载失败，点击重试')).toBeNull();
      await answer(request);
      expect(screen.getByText('无名')).toBeTruthy();
      fireEvent.press(screen.getByText('加载失败，点击重试'));
    }
    await answer(2, '林小雨');
    expect(screen.getByText('林小雨')).toBeTruthy();
    expect(screen.queryByText('加载失败，点击重试')).toBeNull();
  },
);
