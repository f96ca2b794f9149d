import { fireEvent, render, screen } from '@testing-library/react-native';

import { BadgeGridMenu } from './BadgeGridMenu';
import { IconNavGrid } from './IconNavGrid';
import { TitleTabBar } from './TitleTabBar';

test.each([
  [{ unreadMessages: 1 }, 0, 0],
  [{ unreadMessages: 0 }, 1, 0],
  [{ unreadMessages: '0' }, 0, 0],
  [{ isPendingInvite: '0' }, 0, 1],
  [{ isPendingInvite: 0 }, 0, 1],
  [{}, 0, 0],
])('the dots of %j: %i large, %i small', (entry, unread, invites) => {
  render(<IconNavGrid dataArray={[{ title: '消息', ...entry }]} click={jest.fn()} />);
  expect(screen.queryAllByTestId('unread')).toHaveLength(unread);
  expect(screen.queryAllByTestId('invite')).toHaveLength(invites);
});

test('a long category is cut, a press hands over the entry', () => {
  const click = jest.fn();
  const entries = [{ categoryName: '家用电器' }, { categoryName: '生鲜水果蔬菜', id: 7 }];
  render(<IconNavGrid dataArray={entries} click={click} />);
  expect(screen.getByText('家用电器')).toBeTruthy();
  fireEvent.press(screen.getByText('生鲜水...'));
  expect(click).toHaveBeenCalledWith(entries[1], 1);
});

test('counts above 99 are dots, and there is no badge without a count', () => {
  const entries = [
    { name: 'a', num: 99 },
    { name: 'b', num: 100 },
    { name: 'c', num: 0 },
  ];
  render(<BadgeGridMenu dataArray={entries} num={4} click={jest.fn()} />);
  expect(screen.getByText(' 99')).toBeTruthy();
  expect(screen.getByText('•••')).toBeTruthy();
  expect(screen.queryByText(' 0')).toBeNull();
});

test('a title bar keeps its selection until it is given another, and answers every press', () => {
  const changeSelect = jest.fn();
  const titles = (selected: number) =>
    ['综合', '销量', '价格'].map((title, index) => ({ title, select: index === selected }));
  const bar = (selected: number) => (
    <TitleTabBar datas={titles(selected)} subjectColor="red" changeSelect={changeSelect} />
  );
  const chosen = () => screen.getByRole('tab', { selected: true });
  const { rerender } = render(bar(0));
  fireEvent.press(screen.getByText('销量'));
  fireEvent.press(screen.getByText('销量'));
  expect(changeSelect.mock.calls).toEqual([
    [titles(1), 1],
    [titles(1), 1],
  ]);
  rerender(bar(0));
  expect(chosen()).toHaveTextContent('销量');
  rerender(bar(2));
  expect(chosen()).toHaveTextContent('价格');
  rerender(bar(0));
  expect(chosen()).toHaveTextContent('综合');
});
