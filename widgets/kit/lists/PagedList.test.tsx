/*
 * Runs PagedList together with usePagedList and real tabs against a made-up server. The load
 * function notes each request in `asked`, and the row function notes each drawing in `drawn`, so
 * the tests can tell what was fetched and redrawn as well as what is on screen. Both arrays and
 * the `offline` switch are shared by the tests. Before each one the list is rendered anew and its
 * first page awaited, so `asked` begins with '甲1'.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList } from 'react-native';

import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { Text } from '@/core/look/Text';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { PagedList } from './PagedList';
import { usePagedList } from './usePagedList';

type Data = { list: string[]; hasNextPage: boolean };

let offline = false;
const asked: string[] = [];
const drawn: string[] = [];

/**
 * Notes the request before the outcome is known, so failed ones are in `asked` too. A refusal has
 * a message of its own, while being offline gives state 0 and an empty one. Pages 1 and 2 promise
 * another, page 3 is the last.
 */
async function load(tab: string, { pageNum }: Paging): Promise<Reply<Data>> {
  asked.push(`${tab}${pageNum}`);
  if (tab === '拒') return { state: 500, message: '店铺已关闭' };
  if (offline) return { state: 0, message: '' };
  // `??` lets the 0 of the empty tab stand, where `||` would turn it into 2.
  const length = { 空: 0, 长: 40 }[tab] ?? 2;
  const list = Array.from({ length }, (_, row) => `${tab}-${pageNum}-${row + 1}`);
  return { state: 200, message: '', data: { list, hasNextPage: pageNum < 3 } };
}

const tabs = ['甲', '乙', '空', '拒', '长'];

function Orders({ columns }: { columns?: number }) {
  const [chosen, setChosen] = useState(0);
  const tab = tabs[chosen]!;
  const list = usePagedList({
    query: chosen,
    load: (page) => load(tab, page),
    rows: (data) => data.list,
    // The text holds tab, page and row number, so it is unique and can serve as the key.
    keyOf: (row) => row,
  });
  return (
    <>
      <StatusTabs tabs={tabs.map((title) => ({ title }))} chosen={chosen} choose={setChosen} />
      <PagedList list={list} columns={columns} empty={{ content: '暂无订单' }}>
        {(row) => {
          drawn.push(row);
          return <Text>{row}</Text>;
        }}
      </PagedList>
    </>
  );
}

/**
 * An empty async act lets the pending replies resolve and React draw what they bring.
 */
const settle = () => act(async () => {});
/**
 * Finds rows by their hyphen, which the tab titles and messages here don't have.
 */
const rows = () => screen.queryAllByText(/-/).map(({ props }) => String(props.children));
/**
 * 900 scrolled plus 600 in view makes 1500, the whole content, so nothing is left below. The event
 * is fired on a row and handled by the list around it.
 */
const scrollToEnd = async () => {
  fireEvent.scroll(screen.getByText('甲-1-1'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 900 },
      contentSize: { width: 375, height: 1500 },
      layoutMeasurement: { width: 375, height: 600 },
    },
  });
  await settle();
};

beforeEach(async () => {
  // Else a slow machine looks again between two steps, and nothing here moves the end away.
  jest.useFakeTimers();
  offline = false;
  asked.length = 0;
  render(<Orders />);
  await settle();
});
afterEach(() => jest.useRealTimers());

test.each([1, 2])('the next page draws only its own rows, in %i columns', async (columns) => {
  screen.rerender(<Orders columns={columns} />);
  // Emptied after the rerender, since a change of columns draws the first page's rows again.
  drawn.length = 0;
  await scrollToEnd();
  expect(rows()).toEqual(['甲-1-1', '甲-1-2', '甲-2-1', '甲-2-2']);
  expect(drawn).toEqual(['甲-2-1', '甲-2-2']);
});

test('pages that failed are asked for again by hand', async () => {
  offline = true;
  await scrollToEnd();
  await scrollToEnd();
  // The second scroll to the end asks for nothing: after a failure the next page waits for a
  // press.
  expect(asked).toEqual(['甲1', '甲2']);
  offline = false;
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  await settle();
  expect(rows()).toHaveLength(4);

  // The same on a first page: the other tab's rows are gone, and the retry button stands in place
  // of the list.
  offline = true;
  fireEvent.press(screen.getByText('乙'));
  await settle();
  expect(rows()).toEqual([]);
  offline = false;
  fireEvent.press(screen.getByText('重试'));
  await settle();
  expect(rows()).toEqual(['乙-1-1', '乙-1-2']);
});

test('pulling asks for page 1 of the chosen tab', async () => {
  await scrollToEnd();
  fireEvent(screen.getByText('甲-1-1'), 'refresh');
  await settle();
  // Page 2 isn't asked for again, and its rows go once the new page 1 is there.
  expect(asked).toEqual(['甲1', '甲2', '甲1']);
  expect(rows()).toEqual(['甲-1-1', '甲-1-2']);
});

test('a spinner stands in for the first page, the empty view only for an empty one', async () => {
  fireEvent.press(screen.getByText('空'));
  // Looked at before settling, while the reply is still pending.
  expect(screen.getByLabelText('正在加载')).toBeTruthy();
  expect(screen.queryByText('暂无订单')).toBeNull();
  await settle();
  expect(screen.getByText('暂无订单')).toBeTruthy();
});

test('pages that fit the view are followed by the next, though no size changes', async () => {
  const row = screen.getByText('甲-1-1');
  fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', {
    nativeEvent: { layout: { height: 600 } },
  });
  // The content is as high as the view, so no scrolling could bring the next page. No later size
  // event is fired: pages 2 and 3 must follow from the change of rows alone.
  fireEvent(row, 'contentSizeChange', 375, 600);
  await waitFor(() => expect(asked).toEqual(['甲1', '甲2', '甲3']));
});

test("the end of the rows drawn so far isn't taken for the list's", async () => {
  fireEvent.press(screen.getByText('长'));
  await settle();
  fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', {
    nativeEvent: { layout: { height: 600 } },
  });
  fireEvent(screen.getByText('长-1-1'), 'contentSizeChange', 375, 640);
  // Longer than the 100 ms the list waits before it looks again. 600 of 640 are in view, near
  // enough to the end to ask for page 2 if the last of the 40 rows were drawn.
  await act(() => jest.advanceTimersByTimeAsync(150));
  expect(screen.queryByText('长-1-40')).toBeNull();
  expect(asked).toEqual(['甲1', '长1']);
});

test('a refused first page says why', async () => {
  fireEvent.press(screen.getByText('拒'));
  expect(await screen.findByText('店铺已关闭')).toBeTruthy();
});
