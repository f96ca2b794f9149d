/*
 * Joins a paged list of numbers with two carousels in its header, pinned tabs and a bar on top.
 * The chosen tab is the list's query and also switches its behaviour: the shape of the buttons,
 * hidden rows, no rows at all, or a form in place of the list. Scrolling and the vehicle carousel
 * report into state, which the bar shows. Swiped rows are removed through the list's change
 * function, without a request.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { Reply } from '@/api';
import type { Paging } from '@/api/paging';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, tint } from '@/core/look/theme';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Carousel } from '@/widgets/kit/pictures/Carousel';

/**
 * These titles are also the values that the code below compares with, so a renamed tab has to be
 * renamed there too; as const lets the type checker notice it.
 */
const tabs = ['方按钮', '圆按钮', '跳过空页', '无空视图', '表单'] as const;
/**
 * Used as the bar's height, the header's top padding and the offset of the pinned tabs. The three
 * must agree, or the bar would cover content or leave a gap.
 */
const barHeight = 44;

async function numbers({
  pageNum,
  pageSize,
}: Paging): Promise<Reply<{ list: number[]; total: number }>> {
  await new Promise((resolve) => setTimeout(resolve, 250));
  // Numbers run on from page to page: page 2 with a size of 10 starts at (2 - 1) * 10 + 0 + 1 = 11
  // and ends at 20.
  const list = Array.from({ length: pageSize }, (_, at) => (pageNum - 1) * pageSize + at + 1);
  return { state: 200, message: '', data: { list, total: 50 } };
}

/**
 * The name is the key as well, so names within one carousel must differ.
 */
const pages = (names: string[]) =>
  names.map((name) => (
    <View key={name} style={styles.page}>
      <Text variant="title">{name}</Text>
    </View>
  ));

/** Swipe rows and carousels, in a list whose tabs stay under a bar that lies over it. */
export default function Swiping() {
  const [chosen, setChosen] = useState(0);
  // onScroll clears it and onRest sets it again, so the bar can tell whether the list is moving.
  const [resting, setResting] = useState(true);
  const [vehicle, setVehicle] = useState(0);
  const tab = tabs[chosen];
  const list = usePagedList({
    query: tab,
    enabled: tab !== '表单',
    load: numbers,
    // The page is still loaded in full here; it is the empty array that leaves the list without
    // rows.
    rows: (data) => (tab === '无空视图' ? [] : data.list),
    // Hides 1 to 25 on this tab. With 10 to a page, pages 1 and 2 would show nothing, and page 3
    // would show just 26 to 30.
    shows: (number) => tab !== '跳过空页' || number > 25,
    keyOf: (number) => number,
  });
  // Row 2 is dimmed and row 3 is given a closing time of 4000 ms, while the other rows have
  // neither. Removing by value takes out exactly one row, because no number occurs twice.
  return (
    <View style={styles.fill}>
      <PagedList
        list={list}
        gap={1}
        header={
          <View style={styles.header}>
            <Carousel
              pages={pages(['小面包', '中面包', '小货车'])}
              width={SCREEN_WIDTH}
              height={120}
              loop={false}
              dots={false}
              arrows
              onPage={setVehicle}
            />
            <Carousel
              pages={pages(['草莓', '大米', '洗衣液'])}
              width={SCREEN_WIDTH}
              height={36}
              interval={2000}
              vertical
            />
          </View>
        }
        pinned={
          <StatusTabs tabs={tabs.map((title) => ({ title }))} chosen={chosen} choose={setChosen} />
        }
        pinnedBelow={barHeight}
        empty={false}
        footer={tab !== '圆按钮'}
        instead={
          tab === '表单' && (
            <View style={styles.row}>
              <Text variant="body">这里不是列表</Text>
            </View>
          )
        }
        onScroll={() => setResting(false)}
        onRest={() => setResting(true)}
      >
        {(number) => (
          <SwipeRow
            round={tab === '圆按钮'}
            dimmed={number === 2}
            closesAfter={number === 3 ? 4000 : undefined}
            onAction={() => list.change((rows) => rows.filter((row) => row !== number))}
          >
            <Pressable style={styles.row} onPress={() => ToastComponent.show(`点了第${number}行`)}>
              <Text variant="title">第{number}行</Text>
            </Pressable>
          </SwipeRow>
        )}
      </PagedList>
      <View style={styles.bar}>
        <Text variant="body" color="white">
          车型 {vehicle + 1} · {resting ? '静止' : '滚动中'}
        </Text>
        <Text variant="body" color="white" onPress={() => void list.reloadShown()}>
          重载已显示的页
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { paddingTop: barHeight, gap: space.gap },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tint(accents.freight.main),
  },
  row: {
    padding: space.edge,
    minHeight: 60,
    justifyContent: 'center',
    backgroundColor: colors.surface,
  },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: barHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.edge,
    backgroundColor: colors.backdrop,
  },
});
