/*
 * Shows sales figures for a chosen period above a ranking of goods. Period and board are both part
 * of the list's query and of the request, and a single reply brings the rows as well as the
 * figures. The figures are therefore set aside when a page arrives and drawn in the list's header,
 * which stays empty until the first one has come. Pressing a tab that is already chosen reloads
 * the list instead of changing any state.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ProductManageRecord } from '@/api/station/stationGoods';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { PeriodFigures, PeriodTabs, type FiguresOfPeriod } from './PeriodFigures';
import { ProductManageRow } from './ProductManageRow';

/** What the station has sold in a period, and which goods lead. */
export default function DataAnalysisPage() {
  const [period, setPeriod] = useState(0);
  // A position in the titles of `Boards`, sent as it is as `leaderBoardType`: 0 for the first, 1
  // for the second. Reordering the titles would therefore change what is asked for.
  const [board, setBoard] = useState(0);
  const [figures, setFigures] = useState<FiguresOfPeriod>();
  const list = usePagedList({
    query: [period, board],
    keepRows: true,
    endLineFrom: 4,
    load: (page) =>
      HttpClient.get('order/status/getServiceStationCommodityDataAnalysis', {
        collation: period,
        leaderBoardType: board,
        ...page,
      }),
    rows: (data) => data.rankingList,
    keyOf: ({ productId }: ProductManageRecord) => productId,
    // The period is stored along with the figures. After a switch of tab the old figures may still
    // be on screen, and they have to be read by the period they belong to, not by the one just
    // chosen.
    onPage: (data) => setFigures({ ...data, period }),
  });
  // Needed for a press on the current tab or board, where setting the same number again would not
  // change the query.
  const reload = () => void list.reload();

  return (
    <Screen>
      <PeriodTabs chosen={period} choose={(at) => (at === period ? reload() : setPeriod(at))} />
      <PagedList
        list={list}
        gap={space.edge}
        edge={space.edge}
        nextPageAt={0.5}
        empty={{ img: 'img_no_result', content: '暂无数据' }}
        header={
          figures && (
            <>
              <SectionTitle>实时数据</SectionTitle>
              <PeriodFigures figures={figures} />
              <SectionTitle>排行榜</SectionTitle>
              <Boards chosen={board} choose={(at) => (at === board ? reload() : setBoard(at))} />
            </>
          )
        }
      >
        {(item) => <ProductManageRow item={item} />}
      </PagedList>
    </Screen>
  );
}

const SectionTitle = ({ children }: { children: string }) => (
  <Text variant="title" bold style={styles.section}>
    {children}
  </Text>
);

/**
 * Holds no state of its own: it reports the position pressed, even if that is the chosen one, and
 * leaves it to the page to reload or to switch.
 */
function Boards({ chosen, choose }: { chosen: number; choose: (board: number) => void }) {
  return (
    <View style={styles.boards}>
      {['商品销售榜', '成交额榜'].map((title, at) => (
        <TouchableOpacity
          key={title}
          accessibilityRole="tab"
          aria-selected={at === chosen}
          activeOpacity={0.7}
          style={[styles.board, at === chosen && styles.chosen]}
          onPress={() => choose(at)}
        >
          <Text variant="body" bold={at === chosen} color={at === chosen ? 'text' : 'faint'}>
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { margin: space.edge, marginTop: scaleSize(16) },
  boards: {
    flexDirection: 'row',
    marginHorizontal: space.edge,
    padding: 4,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  board: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(32),
    borderRadius: 6,
  },
  chosen: { backgroundColor: colors.page },
});
