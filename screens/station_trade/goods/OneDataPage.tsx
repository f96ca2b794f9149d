/*
 * Shows one product's summary, running totals, stock per specification and the sales figures of a
 * chosen period. A single request, made with the product id and the period, fills the whole page.
 * Its reply is stamped with the period it was asked for, so the titles of the figures follow the
 * data and not the highlighted tab. Choosing a tab updates a ref and the tab state, then reloads
 * through the same loader that pulling to refresh uses.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProductManageRecord, StockLevel } from '@/api/station/stationGoods';
import { clip } from '@/core/format/clip';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text, type TextColor } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { PeriodFigures, PeriodTabs } from './PeriodFigures';
import { ProductSummary, Totals } from './ProductSummary';

async function loadFigures(productId: string, period: number) {
  const path = 'order/status/getServiceStationProductCommodity';
  const reply = await HttpClient.get(path, { collation: period, productId });
  // The period is added only to a 200 reply; any other goes on unchanged. For period 1 the data
  // carries `period: 1`, from which PeriodFigures makes the prefix 7日.
  return reply.state === 200 ? { ...reply, data: { ...reply.data, period } } : reply;
}

/** One product's totals, its stock, and what it has sold in a period. */
export default function OneDataPage({ params }: ScreenProps<'OneDataPage'>) {
  const [period, setPeriod] = useState(0);
  // Kept beside the state because `choose` reloads before the next render, when a loader closed
  // over `period` would still see the former choice.
  const wanted = useRef(period);
  const loaded = useLoaded(() => loadFigures(params.productId, wanted.current));
  const choose = (next: number) => {
    // Set before the reload, since the loader reads it when it runs. Going from 0 to 2 asks for
    // collation 2, although `period` in this render is still 0.
    wanted.current = next;
    setPeriod(next);
    void loaded.reload();
  };
  return (
    <Screen loaded={loaded} scroll onRefresh={loaded.reload} style={styles.page}>
      {(data) =>
        data.serviceStationProductManageDto && (
          <>
            <Product
              product={data.serviceStationProductManageDto}
              collected={data.collectionQuantity}
            />
            <StockTable stocks={data.productStockDtoList ?? []} />
            <View style={[styles.card, styles.tabs]}>
              <PeriodTabs chosen={period} choose={choose} />
            </View>
            <PeriodFigures figures={data} />
          </>
        )
      }
    </Screen>
  );
}

function Product({ product, collected }: { product: ProductManageRecord; collected: number }) {
  return (
    <View style={styles.card}>
      <ProductSummary product={product} />
      <View style={styles.totals}>
        <Totals
          columns={[
            [
              ['销售量', product.salesVolume],
              ['总库存', product.totalInventory],
            ],
            [
              ['成交额', product.turnover],
              ['添加时间', product.addTime],
            ],
            [['收藏量', collected]],
          ]}
        />
      </View>
    </View>
  );
}

function StockTable({ stocks }: { stocks: readonly StockLevel[] }) {
  // Both numbers go through Number because text compares by character, which would put '10' below
  // '5'. The alert value itself counts as low: with an alert at 5, a stock of 5 is marked and 6 is
  // not.
  return (
    <View style={styles.card}>
      <StockLine head sku="规格" price="单价" pieces="库存" />
      {stocks.map((stock, at) => (
        <StockLine
          key={at}
          sku={clip(stock.productSku, 8)}
          price={stock.platformPrice}
          pieces={stock.productStockNumber}
          low={Number(stock.productStockNumber) <= Number(stock.inventoryAlertValue)}
        />
      ))}
    </View>
  );
}

type Line = { sku: string; price: string; pieces: string | number; head?: boolean; low?: boolean };

function StockLine({ sku, price, pieces, head, low }: Line) {
  // The colour of the whole line, except that a low stock turns its last cell to the price colour.
  const usual = head ? 'text' : 'faint';
  const cell = (text: string, color: TextColor) => (
    <Text variant="small" color={color} bold={!head} center style={styles.cell}>
      {text}
    </Text>
  );
  // The divider sits on top of each line but the head, so none is drawn along the card's upper
  // edge.
  return (
    <View style={[styles.line, !head && styles.divided]}>
      {cell(sku, usual)}
      {cell(`￥${price}`, usual)}
      {cell(`${pieces}件`, low ? 'price' : usual)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.edge, paddingVertical: space.edge },
  card: { marginHorizontal: space.edge, borderRadius: 8, backgroundColor: colors.surface },
  tabs: { overflow: 'hidden' },
  totals: {
    marginHorizontal: space.edge,
    paddingVertical: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaleSize(38),
    marginHorizontal: space.edge,
  },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  cell: { flex: 1 },
});
