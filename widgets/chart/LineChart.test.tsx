import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { LineChart } from './LineChart';

const chart = (...values: string[]) => (
  <LineChart
    option={{ type: 'line', labels: ['周一', '周二', '周三'], values }}
    width={324}
    height={200}
  />
);

test('a finger reads the nearest day, until other figures come', () => {
  render(chart('117', '80.5', '99'));
  expect(screen.queryByText('暂无数据')).toBeNull();
  Object.assign(screen.UNSAFE_getAllByType(View)[0]!.instance, {
    measureInWindow: (tell: (x: number) => void) => tell(20),
  });
  const read = (pageX: number) => {
    fireEvent(screen.getByLabelText(/周一/), 'responderMove', { nativeEvent: { pageX } });
    return ['117', '80.5', '99'].filter((value) => screen.queryByText(value));
  };
  expect([0, 200, 310].map(read)).toEqual([['117'], ['80.5'], ['99']]);
  screen.rerender(chart('99', '80.5', '117'));
  expect(screen.queryByText('117')).toBeNull();
});

test('a chart without figures says so', () => {
  render(chart());
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});
