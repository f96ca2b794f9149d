/*
 * Shows what the resident has collected in two tabs, products and stations, and lets rows be
 * opened, swiped away or ticked and deleted together. Each tab has its own paged list, and the
 * page works on whichever is shown: its rows feed the selection, and both ways of deleting end in
 * dropped, which takes the rows out and then refills the list. Edit mode is switched from the
 * header, locks swiping and brings up the ticks and the bar at the foot.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { hairline } from '@/core/look/ScreenScale';
import { accents, colors, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { locate, notLocated, type Position } from '@/core/position';
import { showSystemToast } from '@/core/systemToast';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { closeSwipeRow } from '@/widgets/kit/lists/openSwipeRow';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { EditBar } from '@/widgets/product/ticking/EditBar';
import { Tick } from '@/widgets/product/ticking/Tick';
import {
  isProduct,
  keyOf,
  nameOf,
  nowhere,
  pagesOf,
  remove,
  removeAll,
  visit,
  type Collected,
} from './collected';
import { ProductBody, StationBody } from './CollectedRows';
import { useSelection } from './useSelection';

const tabs = [{ title: '商品' }, { title: '服务站' }];

/** Each tab keeps its rows while the other is shown. */
function useCollected(tab: 0 | 1, shown: boolean, position = nowhere) {
  return usePagedList({
    enabled: shown,
    ...pagesOf(tab, position),
    keyOf,
    keepRows: true,
    endLineFrom: 5,
  });
}

export default function MyCollectPage({ setParams }: ScreenProps<'MyCollectPage'>) {
  const nav = useNav();
  const [position, setPosition] = useState<Position>();
  // Runs once, when the page opens. A failed search still sets a position, nowhere, because the
  // products wait until one is set and would otherwise stay unloaded.
  useEffect(() => {
    void locate().then((found) => {
      if (!found) showSystemToast(notLocated);
      setPosition(found ?? nowhere);
    });
  }, []);

  const [tab, setTab] = useState(0);
  // Held back until the position is settled, so that the first request for products already
  // carries it.
  const products = useCollected(0, tab === 0 && !!position, position);
  // The stations do not wait: while position is undefined, the default parameter puts nowhere in
  // its place.
  const stations = useCollected(1, tab === 1, position);
  const list = tab === 0 ? products : stations;
  const rows = useListed(list, (listed) => listed.rows);
  // Only the shown tab's keys are passed in. A ticked key that is no longer among them, as after a
  // reload, is unticked by the hook.
  const selection = useSelection(rows.map(keyOf));
  const [editing, setEditing] = useState(false);
  const [asking, setAsking] = useState(false);

  // Entering and leaving edit mode both clear the ticks, so each round starts with none. The
  // header label names the next step: 完成 while editing, 管理 otherwise.
  const edit = (on: boolean) => {
    setEditing(on);
    selection.clear();
    setParams({ text: on ? '完成' : '管理' });
  };
  useHeaderActions({ switchRight: () => edit(!editing) });

  /** The rows go at once: should the reload fail, none is left to be toggled back. */
  const dropped = (gone: readonly Collected[]) => {
    // Rows are matched by key, which still holds when a reload has put new objects in their place.
    const keys = gone.map(keyOf);
    list.drop((row) => keys.includes(keyOf(row)));
    void list.refill();
  };
  // Deletes one swiped row. Any state but 200 leaves the row where it is, to be tried again. The
  // request is a toggle, so a second press while the first is under way must not send another;
  // useSubmit sees to that.
  const [clickDelete] = useSubmit(async (row: Collected) => {
    if ((await remove(row)).state !== 200) return;
    closeSwipeRow();
    dropped([row]);
  });
  // Tells the dialog how it went: after false it stays open, so 确定 can be pressed again with the
  // same ticks.
  const removeSelected = async () => {
    // Collected before edit(false) clears the selection, so that dropped still knows which rows to
    // take out.
    const ticked = rows.filter((row) => selection.keys.includes(keyOf(row)));
    if ((await removeAll(ticked)).state !== 200) return false;
    edit(false);
    dropped(ticked);
    return true;
  };

  // With no rows there is nothing to tick, so 全选 explains this in a toast instead of toggling.
  const editBar = editing && (
    <EditBar
      all={selection.all}
      some={selection.keys.length > 0}
      onAll={rows.length ? selection.toggleAll : () => ToastComponent.show('暂无搜藏内容')}
      onDelete={() => setAsking(true)}
    />
  );
  // The key on PagedList mounts a fresh list view for each tab, while the rows themselves live in
  // the hooks above and survive the change.
  return (
    <Screen foot={editBar} background={tab === 0 ? colors.page : colors.surface}>
      <StatusTabs
        tabs={tabs}
        chosen={tab}
        choose={(next) => {
          // Pressing the tab that is already shown must not end editing and lose the ticks.
          if (next === tab) return;
          // Ticks belong to the rows of one tab, and removeAll expects rows of one kind, so
          // editing ends before the tab changes.
          edit(false);
          setTab(next);
        }}
      />
      <PagedList
        key={tab}
        list={list}
        gap={tab === 0 ? space.gap : 0}
        edge={tab === 0 ? space.edge : 0}
        empty={{ img: 'img_no_attention', content: '暂无收藏...' }}
      >
        {(row) => (
          <SwipeRow round locked={editing} onAction={() => clickDelete(row)}>
            <View
              testID={`row ${keyOf(row)}`}
              style={[styles.row, isProduct(row) ? styles.card : styles.lined]}
            >
              {editing && (
                <Tick
                  name={`选择 ${nameOf(row)}`}
                  on={selection.keys.includes(keyOf(row))}
                  press={() => selection.toggle(keyOf(row))}
                />
              )}
              <DebouncedTouchable
                style={[styles.body, editing && styles.besideTick]}
                Click={() => visit(nav, row)}
              >
                {isProduct(row) ? <ProductBody product={row} /> : <StationBody station={row} />}
              </DebouncedTouchable>
            </View>
          </SwipeRow>
        )}
      </PagedList>
      {asking && (
        <ConfirmDialog
          content="确定要删除该数据？"
          leftBtnText="我再想想"
          btnColor={accents.station.main}
          action={removeSelected}
          onClose={() => setAsking(false)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.surface },
  card: { borderRadius: 8 },
  lined: { borderBottomWidth: hairline, borderColor: colors.line },
  body: { flex: 1, padding: space.edge },
  besideTick: { paddingLeft: 0 },
});
