import {
  memo,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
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

import { useAfter, useLater } from '@/core/hooks/timers';
import { useNewest } from '@/core/hooks/useNewest';
import { noteChange } from '@/core/input/taps';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { stayPut } from '@/platform/stayPut';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { LoadFailed } from '@/widgets/kit/page/LoadFailed';
import { ListFooterView } from './ListFooterView';
import { wantsNextPage, type Listing, type NextPageAt } from './paging';
import { PullScroll, type PullScrollProps } from './PullScroll';
import { useListed } from './usePagedList';

export type PagedListHandle = {
  scrollTo: (offset: number, animated?: boolean) => void;
  /**
   * Brings the pinned bar to the top, and with `toFirstRow` the first row under it. Tells how far below
   * the top the bar stays where there is too little to scroll.
   */
  pin: (toFirstRow?: boolean) => number;
};

export type PagedListProps<Row> = {
  ref?: Ref<PagedListHandle>;
  list: Listing<Row>;
  /** Draws a row. Rows are drawn again only when they or what this function uses have changed. */
  children?: (row: Row, index: number) => ReactNode;
  /**
   * In place of `children`: nothing is left out for being far away. For rows that don't stand in lines, and
   * under a header many screens high, where a browser's list leaves out what is in sight.
   */
  drawAll?: (rows: readonly Row[]) => ReactNode;
  /** `false`: an empty list shows nothing. */
  empty?:
    | Pick<ComponentProps<typeof EmptyStateView>, 'img' | 'content' | 'btnText' | 'onClickBtn'>
    | false;
  /** `false`: nothing under the rows tells of the next page or of the end. */
  footer?: boolean;
  /** Stands under the header in place of the rows; nothing is paged or pulled meanwhile. */
  instead?: ReactNode;
  /** Scrolls away with the rows. */
  header?: ReactElement;
  /** Stays at the top once it has come there. */
  pinned?: ReactElement;
  /** The height of a bar that lies over the list's top: `pinned` stays under it. */
  pinnedBelow?: number;
  /** The height of a bar that lies over the list's foot: the last row can be scrolled clear of it. */
  roomBelow?: number;
  /** Of all that scrolls, so that a few rows don't bring the header back. */
  leastHeight?: number;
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
  /** No finger holds it and it moves no more. */
  onRest?: () => void;
  /** The content has become longer or shorter. */
  onResize?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of what follows the rows or stands for them: the end's line, a spinner, a failure. */
  footStyle?: StyleProp<ViewStyle>;
};

const noRows: readonly never[] = [];
/** Scrolling is reported a frame or two late. */
const reachesEarly = 40;
/** A browser would scroll along with the foot when the next page comes above it. */
const leftBehind = { overflowAnchor: 'none' } as object;

export function PagedList<Row>({
  ref,
  list,
  children,
  drawAll,
  empty,
  footer = true,
  instead,
  header,
  pinned,
  pinnedBelow = 0,
  roomBelow,
  leastHeight,
  columns = 1,
  gap = 0,
  edge = 0,
  nextPageAt = 0.2,
  firstRows = 8,
  canRefresh = true,
  onRefresh,
  onScroll,
  onRest,
  onResize,
  style,
  footStyle,
}: PagedListProps<Row>) {
  // Only the rows: what else changes is drawn by those who show it, without the whole list.
  const newest = useListed(list, ({ rows }) => rows);
  // A page that arrives while the list is flung is drawn bit by bit, another query's rows at once.
  const later = useDeferredValue(newest);
  const rows = instead ? noRows : later[0] === newest[0] ? later : newest;
  const queries = useListed(list, (listed) => listed.queries);
  const { isInFront } = useNav();
  const flatList = useRef<FlatList>(null);
  const noteMoves = useNewest((before: readonly Row[]) => {
    const stays = (row: Row, place: number) =>
      place < rows.length &&
      (row === rows[place] || list.keyOf(row, place) === list.keyOf(rows[place]!, place));
    if (before.every(stays)) return;
    // What only comes or goes above doesn't push away what is read.
    if (!isInOrder(before.map(list.keyOf), rows.map(list.keyOf))) stayPut(flatList.current);
    if (isInFront()) noteChange();
  });
  const formerRows = useRef(rows);
  useLayoutEffect(() => {
    noteMoves(formerRows.current);
    formerRows.current = rows;
  }, [rows, noteMoves]);
  const headerHeight = useRef(0);
  /** A covered list can't be scrolled: it goes to its top when it is seen again. */
  const owesTop = useRef(false);
  const place = useRef({ offset: 0, view: 0, content: 0 });
  const look = (seen: Partial<typeof place.current>, resting = false) => {
    Object.assign(place.current, seen);
    if (instead) return;
    const { offset, view, content } = place.current;
    if (view > 0 && content > 0) list.seen?.(Math.min(1, (offset + view) / content));
    const { more } = list.listed();
    if (wantsNextPage(nextPageAt, place.current, { resting, more })) list.next();
  };

  // Lines are drawn a few at a time: until the last one is, the content's end isn't the list's.
  const lastDrawn = useRef(false);
  const lookAgain = useNewest(() => {
    if (lastDrawn.current || drawAll || rows.length === 0) look({});
  });
  const timer = useLater();
  const measure = useNewest((seen: Partial<typeof place.current>) => {
    Object.assign(place.current, seen);
    // Sizes come late in a browser: the rows that have just arrived may not be in them yet.
    timer.later(100, lookAgain);
  });
  // Rows that fit the view don't change the content's size.
  useEffect(() => measure({}), [rows, measure]);
  const tellLastDrawn = useNewest((drawn: boolean) => {
    lastDrawn.current = drawn;
    if (drawn) measure({});
  });

  const pinnedAt = () => (header ? Math.max(0, headerHeight.current - pinnedBelow) : 0);
  const jumpTo = (offset: number) => {
    place.current.offset = offset;
    flatList.current?.scrollToOffset({ offset, animated: false });
  };
  const rewind = useNewest(() => {
    const { offset, view } = place.current;
    if (offset <= 0) return;
    owesTop.current = view === 0;
    jumpTo(view === 0 ? 0 : Math.min(offset, pinnedAt()));
  });
  useLayoutEffect(() => rewind(), [queries, rewind]);

  // Only what touches the top sticks, so near it the pinned bar reaches up under the one above.
  const [reach, setReach] = useState(0);

  useImperativeHandle(ref, () => ({
    scrollTo: (offset, animated = true) => flatList.current?.scrollToOffset({ offset, animated }),
    pin: (toFirstRow = false) => {
      const { offset, view, content } = place.current;
      const above = pinnedAt();
      const wanted = Math.min(above, Math.max(0, content - view));
      if (offset < wanted || (toFirstRow && offset > wanted)) {
        flatList.current?.scrollToOffset({ offset: wanted, animated: false });
        noteChange();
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
  const lines: (Line<Row> | 'pinned')[] = drawAll ? [] : inLines(rows, columns);
  if (pinned) lines.unshift('pinned');

  return (
    <FlatList
      ref={flatList}
      data={lines}
      keyExtractor={(line) => (line === 'pinned' ? line : list.keyOf(line.rows[0]!, line.first))}
      renderItem={({ item: line }) =>
        line === 'pinned' ? (
          <View style={{ paddingTop: reach }}>{pinned}</View>
        ) : (
          <View
            testID="line"
            style={[
              { paddingHorizontal: edge, marginTop: gap },
              columns > 1 && [styles.line, { gap }],
            ]}
          >
            <DrawnLine line={line} draw={children} columns={columns} />
            {line.isLast && <Presence tell={tellLastDrawn} />}
          </View>
        )
      }
      ListHeaderComponent={
        header && (
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              if (layout.height > 0) headerHeight.current = layout.height;
            }}
          >
            {header}
          </View>
        )
      }
      ListHeaderComponentStyle={{ marginBottom: -reach }}
      stickyHeaderIndices={pinned && [header ? 1 : 0]}
      ListFooterComponent={
        instead ? (
          <>{instead}</>
        ) : (
          <>
            {drawAll?.(rows)}
            <Foot list={list} empty={empty} footer={footer} />
          </>
        )
      }
      ListFooterComponentStyle={[
        rows.length === 0 ? styles.fill : footer && styles.foot,
        footStyle,
        leftBehind,
      ]}
      contentContainerStyle={[styles.content, { minHeight: leastHeight, paddingBottom: roomBelow }]}
      style={style}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={firstRows}
      maxToRenderPerBatch={2}
      windowSize={5}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent: { layout } }) => {
        if (owesTop.current && layout.height > 0) {
          owesTop.current = false;
          jumpTo(0);
        }
        measure({ view: layout.height });
      }}
      onContentSizeChange={(_width, content) => {
        measure({ content });
        onResize?.();
      }}
      onScroll={(event) => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        if (owesTop.current) return;
        onScroll?.(event);
        if (header && pinnedBelow > 0)
          setReach(contentOffset.y > Math.max(0, pinnedAt() - reachesEarly) ? pinnedBelow : 0);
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
          onRefresh={canRefresh && !instead ? (onRefresh ? refresh : list.pull) : undefined}
          refreshing={refreshing}
          onRest={(at) => {
            onRest?.();
            if (!owesTop.current) look(at, true);
          }}
        />
      )}
    />
  );
}

/** Whether those that are in both stand in the same order. */
function isInOrder(before: readonly string[], now: readonly string[]) {
  const places = new Map(now.map((key, place) => [key, place]));
  const kept = before.flatMap((key) => places.get(key) ?? []);
  return kept.every((place, at) => at === 0 || place > kept[at - 1]!);
}

type Line<Row> = { rows: readonly Row[]; first: number; isLast: boolean };

const inLines = <Row,>(rows: readonly Row[], columns: number): Line<Row>[] =>
  Array.from({ length: Math.ceil(rows.length / columns) }, (_, line) => {
    const first = line * columns;
    return {
      rows: rows.slice(first, first + columns),
      first,
      isLast: first + columns >= rows.length,
    };
  });

type LineProps<Row> = {
  line: Line<Row>;
  draw: PagedListProps<Row>['children'];
  columns: number;
};

function Columns<Row>({ line, draw, columns }: LineProps<Row>) {
  const [only] = line.rows;
  if (columns === 1 && only !== undefined) {
    return draw?.(only, line.first);
  }
  return Array.from({ length: columns }, (_, column) => {
    const row = line.rows[column];
    return (
      <View key={column} style={styles.cell}>
        {row !== undefined && draw?.(row, line.first + column)}
      </View>
    );
  });
}

const isSameLine = <Row,>(before: LineProps<Row>, now: LineProps<Row>) =>
  before.draw === now.draw &&
  before.columns === now.columns &&
  before.line.first === now.line.first &&
  before.line.rows.length === now.line.rows.length &&
  before.line.rows.every((row, column) => row === now.line.rows[column]);

// By hand: the list makes all its lines anew with every page.
const DrawnLine = memo(Columns, isSameLine) as typeof Columns;

function Presence({ tell }: { tell: (drawn: boolean) => void }) {
  useEffect(() => {
    tell(true);
    return () => tell(false);
  }, [tell]);
  return null;
}

type OfList = { list: Pick<Listing<unknown>, 'listed' | 'subscribe' | 'retry'> };

function PulledScroll({ list, refreshing, ...scroll }: OfList & PullScrollProps) {
  const pulled = useListed(list, (listed) => listed.pulled);
  return <PullScroll {...scroll} refreshing={pulled || refreshing} />;
}

function Foot({ list, empty, footer }: OfList & Pick<PagedListProps<unknown>, 'empty' | 'footer'>) {
  const { rows, phase, more, endMarked, refusal } = useListed(list);
  const { retry } = list;
  if (rows.length === 0) {
    if (phase === 'first') {
      return (
        <View accessibilityLabel="正在加载" style={styles.centred}>
          <LateSpinner />
        </View>
      );
    }
    if (phase === 'failed') return <LoadFailed retry={retry} refusal={refusal} />;
    if (empty === false) return null;
    return <EmptyStateView content="暂无数据" {...empty} style={styles.centred} />;
  }
  if (phase === 'nextFailed') {
    return (
      <DebouncedTouchable style={styles.again} Click={retry}>
        <Text style={styles.againText}>加载失败，点击重试</Text>
      </DebouncedTouchable>
    );
  }
  return (
    footer && (
      <View style={more && styles.coming}>
        <ListFooterView showFoot={endMarked ? 1 : phase === 'next' ? 2 : 0} />
      </View>
    )
  );
}

/** Most answers come at once: only a slow one shows that it is on its way. */
function LateSpinner() {
  const [late, setLate] = useState(false);
  useAfter(200, () => setLate(true));
  return late && <ActivityIndicator size="large" color={colors.textFaint} />;
}

const footLine = scaleSize(42);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  fill: { flexGrow: 1 },
  // Clear of the button that rises out of the tab bar.
  foot: { paddingBottom: scaleSize(16) },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: 200 },
  line: { flexDirection: 'row' },
  cell: { flex: 1 },
  // Room for the spinner and for `again`, which would otherwise appear below a list at its end.
  coming: { minHeight: footLine },
  again: { alignItems: 'center', justifyContent: 'center', height: footLine },
  againText: { fontSize: type.body, color: colors.link },
});
