/*
 * Joins a paged list with its sort bar, the menu of overall orders and the filter's drawer. The
 * parent owns sorting and filter; this code only keeps which overlay is open and where the menu
 * hangs. A tap on the bar becomes a new sorting or opens an overlay, and a change is passed up
 * before the list is moved back to its first row.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Criteria } from '@/api/shopping/mall';
import { useOnTop } from '@/core/navigation/useOnTop';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { SortOptionList, sortOptionsHeight } from '@/widgets/kit/menus/SortOptionList';
import { DropDownMaskView } from '@/widgets/kit/overlays/DropDownMaskView';
import { SideDrawerView } from '@/widgets/kit/overlays/SideDrawerView';
import { nothingFound } from '@/widgets/search/texts';
import { isFiltered } from './productFilter';
import { ProductFilterPanel } from './ProductFilterPanel';
import { SortBar, sortBarHeight } from './SortBar';
import { sortByTitle, sortOverall, type Sorting, type SortScheme } from './sorting';

/**
 * Taken from the panel's own props, so the two cannot drift apart.
 */
export type Filtering = Pick<
  ComponentProps<typeof ProductFilterPanel>,
  'source' | 'filter' | 'onChange'
> & {
  /** The drawer opens only once they have come. */
  criteria: Criteria | undefined;
  /**
   * Called at each opening of the filter; its result is ignored, as the criteria arrive through
   * the prop.
   */
  askCriteria: () => unknown;
};

/**
 * The ref and the pinned bar are set here, so callers may not pass them.
 */
type Props<Row, Order> = Omit<ComponentProps<typeof PagedList<Row>>, 'ref' | 'pinned'> & {
  scheme: SortScheme<Order>;
  sorting: Sorting<Order>;
  onSort: (sorting: Sorting<Order>) => void;
  filtering?: Filtering;
  pills?: boolean;
  /** The bar is the list's header, and scrolls away with the rows. */
  barScrolls?: boolean;
};

/** A list under its sort bar, with the orders that drop down from it and the filter's drawer. */
export function SortedList<Row, Order>({
  scheme,
  sorting,
  onSort,
  filtering,
  pills,
  barScrolls,
  header,
  ...list
}: Props<Row, Order>) {
  const scroller = useRef<PagedListHandle>(null);
  const [opened, setOpened] = useState<'orders' | 'filter'>();
  // Measured at opening, because the bar's place depends on how far the list has scrolled.
  const [menuTop, setMenuTop] = useState(0);
  const queries = useListed(list.list, (listed) => listed.queries);
  const [queriesSeen, setQueriesSeen] = useState(queries);
  // State is set while rendering, so the menu is gone before an outdated one is painted. Storing
  // the seen value ends the repetition: the next render finds both equal.
  if (queries !== queriesSeen) {
    setQueriesSeen(queries);
    // Not the drawer, which asks anew with every choice.
    if (opened === 'orders') setOpened(undefined);
  }
  // Nobody wants a drawer any more whose criteria come after they have gone elsewhere.
  const inFront = useOnTop();
  if (opened === 'filter' && !filtering?.criteria && !inFront) setOpened(undefined);

  const close = () => setOpened(undefined);
  /** Tells how far below the top the bar stays. */
  const raiseBar = (toFirstRow?: boolean) => {
    // Before the list has mounted there is nothing to pin, and the offset counts as 0.
    if (!barScrolls) return scroller.current?.pin(toFirstRow) ?? 0;
    scroller.current?.scrollTo(0, false);
    return 0;
  };
  const sort = (next: Sorting<Order>) => {
    close();
    onSort(next);
    raiseBar(true);
  };
  // The bar is moved first, as its new offset is part of the sum: a bar 38 high that stays 40
  // below the top puts the menu at 78.
  const hangMenu = () => setMenuTop(sortBarHeight + raiseBar());
  const toggleOrders = () => {
    // With a single order there is nothing to drop down, so the tap sorts at once. It also resets
    // the price's direction, which a choice among several would keep.
    if (scheme.overall.length === 1) return sort(sortOverall(scheme, sorting, 0));
    hangMenu();
    setOpened(opened === 'orders' ? undefined : 'orders');
  };
  const openFilter = () => {
    raiseBar();
    // The drawer may be marked open before there are criteria; it then shows as soon as they
    // arrive.
    filtering?.askCriteria();
    setOpened('filter');
  };

  // Without filtering, filtered is undefined rather than false, and the bar leaves the filter's
  // title out.
  const bar = (
    <SortBar
      scheme={scheme}
      sorting={sorting}
      open={opened === 'orders'}
      filtered={filtering && isFiltered(filtering.filter)}
      pills={pills}
      onOverall={toggleOrders}
      onTitle={(title) => sort(sortByTitle(scheme, sorting, title))}
      onFilter={openFilter}
    />
  );
  // Props before the spread are defaults that a caller may replace; those after it are fixed. A
  // caller's header is dropped when the bar scrolls, as the bar takes its place.
  return (
    <View style={styles.fill}>
      <PagedList
        nextPageAt="rest"
        empty={nothingFound}
        {...list}
        ref={scroller}
        header={barScrolls ? bar : header}
        pinned={barScrolls ? undefined : bar}
        onResize={() => opened === 'orders' && hangMenu()}
      />
      <DropDownMaskView
        shown={opened === 'orders'}
        closeMask={close}
        popupHeight={sortOptionsHeight(scheme.overall.length)}
        topHeight={menuTop}
        isRaidus
      >
        <SortOptionList
          synthesizeCondition={scheme.overall.map(({ name }, index) => ({
            name,
            checked: sorting.title === undefined && index === sorting.overall,
          }))}
          onChangeSynthesize={(_, index) => sort(sortOverall(scheme, sorting, index))}
        />
      </DropDownMaskView>
      {filtering && (
        <SideDrawerView shown={opened === 'filter' && !!filtering.criteria} hide={close} isRaidus>
          <ProductFilterPanel
            brandList={filtering.criteria?.productBrandSimpleDtoList ?? []}
            serviceList={filtering.criteria?.serviceGuaranteeDetailSimpleDtoList ?? []}
            source={filtering.source}
            filter={filtering.filter}
            onChange={(next) => {
              // Runs with each choice while the drawer stays open, so the list behind it starts
              // from its first row again.
              filtering.onChange(next);
              raiseBar(true);
            }}
            onSlose={close}
          />
        </SideDrawerView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
