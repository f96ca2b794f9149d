import {
  memo,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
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

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNewest } from '@/core/hooks/useNewest';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { ListFooterView } from './ListFooterView';
import { LoadFailed } from '@/widgets/kit/page/LoadFailed';
import { wantsNextPage, type NextPageAt, type PagedRows } from './paging';
import { PullScroll, type PullScrollProps } from './PullScroll';
import { useListed } from './usePagedList';

export type PagedListHandle = {
  scrollTo: (offset: number, animated?: boolean) => void;
  /**
   * Brings the pinned bar to the top, and with `rewind` the first row under it. Tells how far below
   * the top the bar stays where there is too little to scroll.
   */
  pin: (rewind?: boolean) => number;
};

type Props<Row> = {
  ref?: Ref<PagedListHandle>;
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
  /** How many are drawn before the others; as many as fill the screen. */
  firstRows?: number;
  canRefresh?: boolean;
  /** What a pull asks for in place of page 1 alone; the spinner stays until it settles. */
  onRefresh?: () => Promise<unknown>;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** The content has become longer or shorter. */
  onResize?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function PagedList<Row>({
  ref,
  list,
  children,
  empty,
  header,
  pinned,
  columns = 1,
  gap = 0,
  edge = 0,
  nextPageAt = 0.2,
  firstRows = 8,
  canRefresh = true,
  onRefresh,
  onScroll,
  onResize,
  style,
}: Props<Row>) {
  // Only the rows: what else changes is drawn by those who show it, without the whole list.
  const newest = useListed(list, ({ rows }) => rows);
  // A page that arrives while the list is flung is drawn bit by bit, another query's rows at once.
  const later = useDeferredValue(newest);
  const rows = later[0] === newest[0] ? later : newest;
  const place = useRef({ offset: 0, view: 0, content: 0 });
  const look = (seen: Partial<typeof place.current>, resting = false) => {
    Object.assign(place.current, seen);
    const { more } = list.listed();
    if (wantsNextPage(nextPageAt, place.current, { resting, more })) list.next();
  };
  const lookAgain = useNewest(() => look({}));
  const measured = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(measured.current), []);
  const measure = (seen: Partial<typeof place.current>) => {
    Object.assign(place.current, seen);
    // Sizes come late in a browser: the rows that have just arrived may not be in them yet.
    clearTimeout(measured.current);
    measured.current = setTimeout(lookAgain, 100);
  };

  const flatList = useRef<FlatList>(null);
  const headerHeight = useRef(0);
  useImperativeHandle(ref, () => ({
    scrollTo: (offset, animated = true) => flatList.current?.scrollToOffset({ offset, animated }),
    pin: (rewind = false) => {
      const { offset, view, content } = place.current;
      const above = header ? headerHeight.current : 0;
      const wanted = Math.min(above, Math.max(0, content - view));
      if (offset < wanted || (rewind && offset > wanted)) {
        flatList.current?.scrollToOffset({ offset: wanted, animated: false });
      }
      return above - wanted;
    },
  }));
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    void onRefresh?.().finally(() => setRefreshing(false));
  };

  // The pinned bar is an entry of its own, so that the header above it can scroll away.
  const lines: (Line<Row> | 'pinned')[] = inLines(rows, columns);
  if (pinned) lines.unshift('pinned');

  return (
    <FlatList
      ref={flatList}
      data={lines}
      keyExtractor={(line) => (line === 'pinned' ? line : list.keyOf(line.rows[0]!, line.first))}
      renderItem={({ item: line }) =>
        line === 'pinned' ? (
          (pinned ?? null)
        ) : (
          <DrawnLine line={line} draw={children} columns={columns} gap={gap} edge={edge} />
        )
      }
      ListHeaderComponent={
        header && (
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              headerHeight.current = layout.height;
            }}
          >
            {header}
          </View>
        )
      }
      stickyHeaderIndices={pinned && [header ? 1 : 0]}
      ListFooterComponent={<Foot list={list} empty={empty} />}
      ListFooterComponentStyle={rows.length === 0 && styles.fill}
      contentContainerStyle={styles.content}
      style={style}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={firstRows}
      maxToRenderPerBatch={2}
      windowSize={5}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent: { layout } }) => measure({ view: layout.height })}
      onContentSizeChange={(_width, content) => {
        measure({ content });
        onResize?.();
      }}
      onScroll={(event) => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        // A browser reports a covered list at its top, but not that it's back in its place.
        if (layoutMeasurement.height === 0) return;
        onScroll?.(event);
        look({
          offset: contentOffset.y,
          content: contentSize.height,
          view: layoutMeasurement.height,
        });
      }}
      renderScrollComponent={(scroll) => (
        <PulledScroll
          {...scroll}
          list={list}
          onRefresh={canRefresh ? (onRefresh ? refresh : list.pull) : undefined}
          refreshing={refreshing}
          onRest={(at) => look(at, true)}
        />
      )}
    />
  );
}

type Line<Row> = { rows: readonly Row[]; first: number };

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

function Columns<Row>({ line, draw, columns, gap, edge }: LineProps<Row>) {
  const [only] = line.rows;
  if (columns === 1 && only !== undefined) {
    return (
      <View style={{ paddingHorizontal: edge, marginTop: gap }}>{draw(only, line.first)}</View>
    );
  }
  return (
    <View style={[styles.line, { paddingHorizontal: edge, marginTop: gap, gap }]}>
      {Array.from({ length: columns }, (_, column) => {
        const row = line.rows[column];
        return (
          <View key={column} style={styles.cell}>
            {row !== undefined && draw(row, line.first + column)}
          </View>
        );
      })}
    </View>
  );
}

const isSameLine = <Row,>(before: LineProps<Row>, now: LineProps<Row>) =>
  before.draw === now.draw &&
  before.columns === now.columns &&
  before.gap === now.gap &&
  before.edge === now.edge &&
  before.line.first === now.line.first &&
  before.line.rows.length === now.line.rows.length &&
  before.line.rows.every((row, column) => row === now.line.rows[column]);

// By hand: the list makes all its lines anew with every page.
const DrawnLine = memo(Columns, isSameLine) as typeof Columns;

type OfList = { list: Pick<PagedRows<unknown>, 'listed' | 'subscribe' | 'retry'> };

function PulledScroll({ list, refreshing, ...scroll }: OfList & PullScrollProps) {
  const pulled = useListed(list, (listed) => listed.pulled);
  return <PullScroll {...scroll} refreshing={pulled || refreshing} />;
}

function Foot({ list, empty }: OfList & Pick<Props<unknown>, 'empty'>) {
  const { rows, phase, endMarked } = useListed(list);
  const { retry } = list;
  if (rows.length === 0) {
    if (phase === 'first') {
      return (
        <View accessibilityLabel="正在加载" style={styles.centred}>
          <LateSpinner />
        </View>
      );
    }
    if (phase === 'failed') return <LoadFailed retry={retry} />;
    return <EmptyStateView content="暂无数据" {...empty} style={styles.centred} />;
  }
  if (phase === 'nextFailed') {
    return (
      <DebouncedTouchable time={500} style={styles.again} Click={retry}>
        <Text style={styles.againText}>加载失败，点击重试</Text>
      </DebouncedTouchable>
    );
  }
  return <ListFooterView showFoot={phase === 'next' ? 2 : endMarked ? 1 : 0} />;
}

/** Most answers come at once: only a slow one shows that it is on its way. */
function LateSpinner() {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 200);
    return () => clearTimeout(timer);
  }, []);
  return late && <ActivityIndicator size="large" color={colors.textFaint} />;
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
