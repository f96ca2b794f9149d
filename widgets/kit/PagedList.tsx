/*
 * Draws the rows of a paged list, one or more to a line, and asks for the next page when the
 * scroll position calls for it. The rows are cut into lines, the pinned bar is put before them,
 * and each row is drawn through a memoised component. Layout, content size and scroll events feed
 * one shared set of measurements, from which `wantsNextPage` decides whether `list.next` is
 * called. The foot listens to the same list by itself and shows loading, failure, emptiness or the
 * end.
 */
import { memo, useRef, type ComponentProps, type ReactElement, type ReactNode } from 'react';
import {
  ActivityIndicator,
  FlatList,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { scaleSize } from '../../core/ScreenScale';
import { Text } from '../../core/Text';
import { colors, type } from '../../core/theme';
import { DebouncedTouchable } from './DebouncedTouchable';
import { EmptyStateView } from './EmptyStateView';
import { ListFooterView } from './ListFooterView';
import { LoadFailed } from './LoadFailed';
import { wantsNextPage, type NextPageAt, type PagedRows } from './paging';
import { PullScroll } from './PullScroll';
import { useListed } from './usePagedList';

type Props<Row> = {
  list: PagedRows<Row>;
  /** Draws a row. Rows are drawn again only when they or what this function uses have changed. */
  children: (row: Row, index: number) => ReactNode;
  empty?: Pick<ComponentProps<typeof EmptyStateView>, 'img' | 'content' | 'btnText' | 'onClickBtn'>;
  /** Scrolls away with the rows. */
  header?: ReactElement;
  /** Stays at the top once it has come there. */
  pinned?: ReactElement;
  columns?: number;
  /** Between rows, and between columns. */
  gap?: number;
  /** From the sides to the rows. */
  edge?: number;
  nextPageAt?: NextPageAt;
  /**
   * If false, the scroller is given no `onRefresh` at all.
   */
  canRefresh?: boolean;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  style?: StyleProp<ViewStyle>;
};

export function PagedList<Row>({
  list,
  children,
  empty,
  header,
  pinned,
  columns = 1,
  gap = 0,
  edge = 0,
  nextPageAt = 0.2,
  canRefresh = true,
  onScroll,
  style,
}: Props<Row>) {
  const { rows, pulled, more } = useListed(list);
  // A ref and not state, so that noting a scroll position doesn't draw the whole list again.
  const place = useRef({ offset: 0, view: 0, content: 0 });
  // Each event knows only a part: layout tells the height of the view, a content change that of
  // the content. Merging the part into the rest lets every event be judged by all three figures.
  // `resting` comes only from `onRest`, which brings no new figures.
  const look = (seen: Partial<typeof place.current>, resting = false) => {
    Object.assign(place.current, seen);
    if (wantsNextPage(nextPageAt, place.current, { resting, more })) list.next();
  };

  // The pinned bar is an entry of its own, so that the header above it can scroll away.
  const lines: (Line<Row> | 'pinned')[] = inLines(rows, columns);
  // `inLines` has just made this array, so adding to it leaves the list's own rows alone. It does
  // shift the entries by one, which is why a row's index is taken from `line.first` and not from
  // the FlatList.
  if (pinned) lines.unshift('pinned');

  // Sticky indices count the header as a child: with a header the pinned bar is number 1, without
  // one number 0. A line takes the key of its first row, which exists because no line is empty.
  return (
    <FlatList
      data={lines}
      keyExtractor={(line) => (line === 'pinned' ? line : list.keyOf(line.rows[0]!, line.first))}
      renderItem={({ item: line }) =>
        line === 'pinned' ? (
          (pinned ?? null)
        ) : (
          <DrawnLine line={line} draw={children} columns={columns} gap={gap} edge={edge} />
        )
      }
      ListHeaderComponent={header}
      stickyHeaderIndices={pinned && [header ? 1 : 0]}
      ListFooterComponent={<Foot list={list} empty={empty} />}
      ListFooterComponentStyle={rows.length === 0 && styles.fill}
      contentContainerStyle={styles.content}
      style={style}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={8}
      maxToRenderPerBatch={3}
      windowSize={7}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent: { layout } }) => look({ view: layout.height })}
      onContentSizeChange={(_width, content) => look({ content })}
      onScroll={(event) => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        // The caller hears of the scroll before a next page can be asked for.
        onScroll?.(event);
        look({
          offset: contentOffset.y,
          content: contentSize.height,
          view: layoutMeasurement.height,
        });
      }}
      renderScrollComponent={(scroll) => (
        <PullScroll
          {...scroll}
          onRefresh={canRefresh ? list.pull : undefined}
          refreshing={pulled}
          onRest={() => look({}, true)}
        />
      )}
    />
  );
}

/**
 * `first` is the index of the line's first row among all rows.
 */
type Line<Row> = { rows: readonly Row[]; first: number };

/**
 * Seven rows in three columns give ceil(7 / 3) = 3 lines, which start at 0, 3 and 6, the last with
 * a single row. No rows give no lines. `columns` must be a whole number from 1 up.
 */
const inLines = <Row,>(rows: readonly Row[], columns: number): Line<Row>[] =>
  Array.from({ length: Math.ceil(rows.length / columns) }, (_, line) => {
    const first = line * columns;
    return { rows: rows.slice(first, first + columns), first };
  });

type LineProps<Row> = {
  line: Line<Row>;
  draw: Props<Row>['children'];
  columns: number;
  gap: number;
  edge: number;
};

function DrawnLine<Row>({ line, draw, columns, gap, edge }: LineProps<Row>) {
  // Blank cells fill up a short last line, so that its rows stay as wide as those above. With
  // three columns and one row, the row has key 0 and the blanks have 3 and 4; counting them from
  // `columns` keeps the two kinds of key apart. The gap is also left above the first line.
  return (
    <View style={[styles.line, { paddingHorizontal: edge, marginTop: gap, gap }]}>
      {line.rows.map((row, column) => (
        <View key={column} style={styles.cell}>
          <DrawnRow row={row} index={line.first + column} draw={draw} />
        </View>
      ))}
      {Array.from({ length: columns - line.rows.length }, (_, column) => (
        <View key={columns + column} style={styles.cell} />
      ))}
    </View>
  );
}

/**
 * `memo` compares these three by identity, so a row has to be replaced by a new object, not
 * altered in place, to be drawn again.
 */
type RowProps<Row> = { row: Row; index: number; draw: Props<Row>['children'] };

// By hand, since the list draws all its entries anew with every page.
const DrawnRow = memo(function DrawnRow<Row>({ row, index, draw }: RowProps<Row>) {
  return draw(row, index);
}) as <Row>(props: RowProps<Row>) => ReactNode;

function Foot<Row>({ list, empty }: Pick<Props<Row>, 'list' | 'empty'>) {
  const { rows, phase, endMarked } = useListed(list);
  // Without rows the foot is all there is to see, and it grows to fill the view. The caller's
  // `empty` can replace the default text, but not the centring, which is set after it.
  if (rows.length === 0) {
    if (phase === 'first') {
      return (
        <ActivityIndicator
          size="large"
          color={colors.textFaint}
          accessibilityLabel="正在加载"
          style={styles.centred}
        />
      );
    }
    if (phase === 'failed') return <LoadFailed retry={list.retry} />;
    return <EmptyStateView content="暂无数据" {...empty} style={styles.centred} />;
  }
  // The rows already loaded stay; only the page that failed is offered again.
  if (phase === 'nextFailed') {
    return (
      <DebouncedTouchable time={500} style={styles.again} Click={list.retry}>
        <Text style={styles.againText}>加载失败，点击重试</Text>
      </DebouncedTouchable>
    );
  }
  // Loading goes before the end mark: 2 while the next page is on its way, else 1 if the end is
  // marked, else 0.
  return <ListFooterView showFoot={phase === 'next' ? 2 : endMarked ? 1 : 0} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  fill: { flexGrow: 1 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: 200 },
  line: { flexDirection: 'row' },
  cell: { flex: 1 },
  again: { alignItems: 'center', paddingVertical: scaleSize(12) },
  againText: { fontSize: type.body, color: colors.link },
});
