import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Replenishment } from '@/api/station/purchases';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { addToPurchaseList } from '@/widgets/product/addOnce';
import { PurchaseSheet } from '@/widgets/product/purchase/PurchaseSheet';
import { usePurchaseChoice } from '@/widgets/product/purchase/usePurchaseChoice';
import { Tick } from '@/widgets/product/ticking/Tick';
import { allTicked, toggled } from '@/widgets/product/ticking/ticks';
import { ProductLines } from './ProductLines';
import {
  countLabel,
  firstSelection,
  idsOf,
  listedTotal,
  merged,
  stepped,
  wantedOf,
  type Selection,
} from './selection';

export default function RapidReplenishmentPage(props: ScreenProps<'RapidReplenishmentPage'>) {
  const loaded = useLoaded(async () => {
    const reply = await HttpClient.get(
      'order/detail/serviceStationPurchaseOrderQuickReplenishment',
      { orderNum: props.params.orderNum },
    );
    if (reply.state === 105) props.back();
    return reply;
  });
  return loaded.data ? <Replenishing record={loaded.data} /> : <Screen loaded={loaded} />;
}

function Replenishing({ record }: { record: Replenishment }) {
  const { push } = useNav();
  const [selection, setSelection] = useState(() =>
    firstSelection(record.purchaseOrderProductQuickDtoList ?? []),
  );
  const [sum, setSum] = useState(() => ({
    total: listedTotal(selection),
    count: countLabel(selection),
  }));
  const newestPricing = useRef(0);
  const choice = usePurchaseChoice();
  const [sheetFor, setSheetFor] = useState<string>();

  const change = useNewest(async (edit: (shown: Selection) => Selection) => {
    const next = edit(selection);
    setSelection(next);
    const pricing = ++newestPricing.current;
    const reply = await HttpClient.post('shoppingCard/serviceStationPurchaseOrderProductAmount', {
      shoppingCartAmountCalculationDetailVoList: wantedOf(next),
    });
    if (reply.state !== 200 || pricing !== newestPricing.current) return;
    setSum({ total: reply.data, count: countLabel(next) });
  });
  const toggle = (ids: string[]) =>
    void change((shown) => ({ ...shown, ticks: toggled(shown.ticks, ids) }));

  const openSheet = async (productId: string) => {
    if (await choice.load(productId)) setSheetFor(productId);
  };
  const [merge] = useSubmit(async (productId: string) => {
    const stocks = await choice.confirmed();
    if (!stocks) return;
    setSheetFor(undefined);
    void change((shown) => merged(shown, productId, stocks));
  });

  const { products, ticks } = selection;
  const [submit] = useSubmit(async () => {
    const wanted = wantedOf(selection);
    if (wanted.length === 0) return ToastComponent.show('请先勾选要加入进货单的宝贝哦');
    const reply = await addToPurchaseList(
      wanted,
      products.map(({ productId }) => productId),
    );
    if (reply.state !== 200) return;
    ToastComponent.show('添加成功，在进货单等亲～');
    push('ShoppingCartPage');
  });

  const ids = idsOf(...products);
  const all = { on: allTicked(ticks, ids), press: () => toggle(ids) };
  const bar = (
    <View style={styles.bar}>
      <Tick named name="全选" {...all} />
      <View style={styles.sum}>
        <Text variant="body">
          合计：
          <MoneyText amount={sum.total} size={setSpText(17)} />
        </Text>
        <Text variant="tiny">{sum.count}</Text>
      </View>
      <GradientButton
        Islighten={ticks.length > 0}
        click={submit}
        formbtnStyle={styles.submit}
        fontStyle={styles.submitLabel}
      >
        加入进货单
      </GradientButton>
    </View>
  );
  return (
    <>
      <Screen scroll foot={bar} style={styles.page}>
        {products.length > 0 && (
          <View style={styles.card}>
            <View style={styles.head}>
              <Tick name={record.supplierName ?? ''} {...all} />
              <Text variant="label" bold numberOfLines={1} style={styles.supplier}>
                {record.supplierName}
              </Text>
              <Text variant="note">最近采购：{record.lastTime}</Text>
            </View>
            {products.map((product) => (
              <ProductLines
                key={product.productId}
                product={product}
                ticks={ticks}
                toggle={toggle}
                step={(line, by) => void change((shown) => stepped(shown, line, by))}
                addMore={() => openSheet(product.productId)}
              />
            ))}
          </View>
        )}
      </Screen>
      {!!sheetFor && (
        <PurchaseSheet
          choice={choice}
          buyNow={0}
          buttons={[{ label: '确定', press: () => merge(sheetFor) }]}
          onClose={() => {
            // So that a "确定" that still waits for its price merges nothing.
            choice.clear();
            setSheetFor(undefined);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.edge },
  card: { paddingRight: space.edge, borderRadius: 8, backgroundColor: colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', height: scaleSize(44) },
  supplier: { flex: 1, marginRight: space.gap },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingVertical: scaleSize(8),
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  sum: { flex: 1, alignItems: 'flex-end' },
  submit: { width: scaleSize(104), height: scaleSize(36) },
  submitLabel: { fontSize: type.label, fontWeight: 'bold' },
});
