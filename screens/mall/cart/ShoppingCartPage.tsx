/*
 * Shows the customer's cart or the station's purchase list, with similar goods below. `useCart`
 * owns contents, totals and ticks; the page adds the edit mode, the question before a removal and
 * the one about a missing address. `CartGroup` and `CartBar` report presses back here. Checking
 * out hands the ticked ids to the order page, and in the customer's cart makes sure of an address
 * first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useNotedChange } from '@/core/input/taps';
import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readDeliveryAddress } from '@/core/storage/addressRecords';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { SimilarRow, SimilarTitle } from '@/widgets/product/Similar';
import { allTicked } from '@/widgets/product/ticking/ticks';
import { useGuessedGoods } from '@/widgets/product/useGuessedGoods';
import { CartBar } from './CartBar';
import { CartGroup } from './CartGroup';
import { allIdsOf } from './contents';
import { NoAddressDialog } from './NoAddressDialog';
import { useCart } from './useCart';

/**
 * The words do double duty: they tell the two removals apart and are put into the toast, the
 * question and its button.
 */
type Removal = '删除' | '收藏';

/** The customer's cart; without a `source` the station's purchase list. */
export default function ShoppingCartPage({ params, back }: ScreenProps<'ShoppingCartPage'>) {
  const { push } = useNav();
  const purchase = !params.source;
  const { groups, failed, totals, ticks, toggle, step, ...cart } = useCart(purchase);
  // The second argument stays false until the cart's contents have come.
  const similar = useGuessedGoods(
    { guessLikeType: 2, productSource: purchase ? 0 : 1 },
    groups !== undefined,
  );
  const anySimilar = useListed(similar, ({ rows }) => rows.length > 0);
  const [editing, setEditing] = useState(false);
  const [removal, setRemoval] = useState<Removal>();
  const [askingAddress, setAskingAddress] = useState(false);

  const switchEditing = () => {
    // Leaving the edit mode reloads the cart; entering it doesn't.
    if (editing) void cart.reload();
    setEditing(!editing);
  };

  // Stops with a toast while nothing is ticked, so the question is never opened for zero items.
  const askToRemove = (how: Removal) => {
    if (ticks.length === 0) ToastComponent.show(`请先勾选要${how}的宝贝哦`);
    else setRemoval(how);
  };

  // The result goes back to the dialog: after a refused removal it stays open and can be confirmed
  // again.
  const remove = async () => {
    const done = await cart.removeTicked(removal === '收藏');
    if (done && removal === '收藏') ToastComponent.show('移入收藏成功');
    return done;
  };

  // Also handed to the address dialog as `refresh`, so it runs again from the start once an
  // address is saved.
  const [checkOut] = useSubmit(async () => {
    if (ticks.length === 0) {
      ToastComponent.show('请先勾选要结算的宝贝哦');
      return;
    }
    const address = purchase ? undefined : await readDeliveryAddress();
    if (!purchase && !address) {
      // Asked when the device has no delivery address. The server may still know one; then the
      // order page opens without an `address` parameter.
      const reply = await HttpClient.get('shoppingCard/storeProductOrderConfirmPreCheck', {});
      if (reply.state !== 200) return;
      if (!reply.data.hasAddress) {
        setAskingAddress(true);
        return;
      }
    }
    // The ids are copied, so the order page gets an array of its own. Spreading an undefined
    // `address` adds no key at all.
    push('OrderAffirmPage', {
      source: 'shoppingCart',
      source2: purchase ? 'serviceStation' : 'shoppingMall',
      shoppingCartIdList: [...ticks],
      ...(address && { address }),
    });
  });

  // Before the contents arrive this is empty.
  const ids = allIdsOf(groups ?? []);
  // Joined into a text, the ids compare equal from one render to the next until an entry comes,
  // goes or moves; ticks and counts don't alter it.
  useNotedChange(ids.join());
  // Groups already held outweigh a failure: if a later load fails, the page stays "ready" and
  // keeps showing them. An empty array is "ready" as well, and the header then says that the cart
  // is empty.
  return (
    <Screen
      loaded={{
        state: groups ? 'ready' : failed ? 'failed' : 'loading',
        reload: cart.loadAfresh,
      }}
      bar={
        <ScreenBar
          bold
          title={purchase ? '进货单' : '购物车'}
          back={back}
          right={
            <DebouncedTouchable opacity={0.2} hitSlop={10} Click={switchEditing}>
              <Text variant="body" bold={purchase}>
                {editing ? '完成' : '编辑'}
              </Text>
            </DebouncedTouchable>
          }
        />
      }
      foot={
        <CartBar
          purchase={purchase}
          editing={editing}
          totals={totals}
          anyTicked={ticks.length > 0}
          allTicked={allTicked(ticks, ids)}
          toggleAll={() => toggle(ids)}
          collect={() => askToRemove('收藏')}
          submit={() => (editing ? askToRemove('删除') : checkOut())}
        />
      }
    >
      <PagedList
        list={similar}
        onRefresh={() => Promise.all([cart.loadAfresh(), similar.reload()])}
        empty={false}
        header={
          <>
            {ids.length === 0 && (
              <EmptyStateView img="img_no_goods" content="还没有添加商品哦" style={styles.empty} />
            )}
            {groups?.map((group) => (
              <CartGroup
                key={`${group.kind} ${group.id}`}
                {...{ group, ticks, editing, toggle, step }}
              />
            ))}
            {anySimilar && <SimilarTitle />}
          </>
        }
      >
        {(item, index) => <SimilarRow item={item} first={index === 0} purchase={purchase} />}
      </PagedList>
      {removal && (
        <ConfirmDialog
          content={`确定${removal}这${ticks.length}个宝贝吗？`}
          leftBtnText="我再想想"
          rightBtnText={removal}
          action={remove}
          onClose={() => setRemoval(undefined)}
        />
      )}
      {askingAddress && (
        <NoAddressDialog source={1} refresh={checkOut} onClose={() => setAskingAddress(false)} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', paddingVertical: 32 } });
