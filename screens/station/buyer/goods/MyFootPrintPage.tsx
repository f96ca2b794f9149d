/*
 * Shows browsed products by day, as one flat list in which a heading row comes before its
 * products. Ticks hold record ids: a heading's tick stands for that day's loaded records, the edit
 * bar's for those of all days. Deletion sends the ticked records after a dialog and then takes
 * them out of the rows locally. Collecting goes by product id instead, since one product can have
 * records under several days.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { EditBar } from '@/widgets/product/ticking/EditBar';
import { Tick } from '@/widgets/product/ticking/Tick';
import { toggleCollected } from '../supplies';
import { idsOf, keyOf, rowsOf, withCollected, without } from './footprintRows';
import { SupplyProductRow } from './SupplyProductRow';
import { useTicks } from './useTicks';

/** The suppliers' products that the station has looked at, day by day. */
export default function MyFootPrintPage({ setParams }: ScreenProps<'MyFootPrintPage'>) {
  const list = usePagedList({
    load: (page) => HttpClient.get('stationProduct/getServiceStationFootprint', page),
    // A day with two products becomes three rows, its heading first; a day without products gives
    // none.
    rows: (data) => rowsOf(data.getServiceStationFootprintProductDtoList),
    keyOf,
    endLineFrom: 5,
  });
  const rows = useListed(list, (listed) => listed.rows);
  // `idsOf` leaves headings out, so just real records can end up among the ids sent for deletion.
  const { ticks, tickOf, clear } = useTicks(idsOf(rows));
  const [editing, setEditing] = useState(false);
  const [asking, setAsking] = useState(false);

  // Keeps the header's label in step with the mode, which is why `remove` leaves editing through
  // here as well.
  const edit = (on: boolean) => {
    setEditing(on);
    setParams({ text: on ? '完成' : '管理' });
  };
  useHeaderActions({ switch: () => edit(!editing) });

  const collect = async (productId: string, shown?: number) => {
    const isCollect = await toggleCollected(productId, shown);
    // Undefined means there is no new value to show, so the rows stay. Otherwise the product
    // changes in each loaded row, under whichever day it stands.
    if (isCollect !== undefined) list.change((all) => withCollected(all, productId, isCollect));
  };

  // State 0 gives false and keeps ticks and editing for another try. Any other state ends editing,
  // but rows are taken out on 200 alone.
  const remove = async () => {
    const reply = await HttpClient.post(
      'serviceStationPersonalCenter/delServiceStationBrowsingRecord',
      { recordIdList: ticks },
    );
    if (reply.state === 0) return false;
    clear();
    edit(false);
    if (reply.state === 200) {
      ToastComponent.show(reply.message);
      // `ticks` is still the array of the render that started the deletion, so `clear` above
      // hasn't emptied it. A day that loses its last record loses its heading too.
      list.change((all) => without(all, ticks));
      void list.refill();
    }
    return true;
  };

  const everything = tickOf(idsOf(rows));
  const editBar = editing && (
    <EditBar
      all={everything.on}
      some={ticks.length > 0}
      onAll={everything.press}
      onDelete={() => setAsking(true)}
    />
  );
  return (
    <Screen foot={editBar}>
      <PagedList list={list} empty={{ img: 'img_no_result', content: '暂无浏览记录' }}>
        {({ day, item }) =>
          item ? (
            <SupplyProductRow
              testID={`row ${item.id}`}
              item={item}
              tick={editing ? tickOf([item.id]) : undefined}
              button={{
                label: item.isCollect === 0 ? '收藏' : '已收藏',
                press: () => collect(item.productId, item.isCollect),
              }}
            />
          ) : (
            <View style={[styles.day, !editing && styles.inset]}>
              {editing && <Tick name={`选择 ${day}`} {...tickOf(idsOf(rows, day))} />}
              <Text variant="body" color="soft" bold role="heading">
                {day}
              </Text>
            </View>
          )
        }
      </PagedList>
      {asking && (
        <ConfirmDialog
          title="我的足迹"
          content="确定删除吗?"
          action={remove}
          onClose={() => setAsking(false)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', height: scaleSize(38) },
  inset: { paddingLeft: space.edge },
});
