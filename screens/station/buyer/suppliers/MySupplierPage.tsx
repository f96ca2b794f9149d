/*
 * Lists the suppliers of past purchases, each with a menu for blocking or deleting. A card's
 * button stores the supplier's id, the menu is drawn from the listed row with that id, and its
 * actions go through `run`. A deletion takes the row out locally, while a change of blocking
 * reloads the list to get the row's new state. That reload and the check inside `toggleBlock` read
 * the same `pages`.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import type { DataOf } from '@/api';
import type { Paging } from '@/api/paging';
import { supplierOperations, type CooperativeSupplier } from '@/api/station/buyerCenter';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useDoubt } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isListed } from '@/widgets/kit/lists/isListed';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { SupplyPrice } from '../supplies';
import { Card, ProductTile, SupplierHead, Tiles } from './cardParts';

/**
 * Serves as the key for rows, for the open menu and for requests alike; it needs each supplier to
 * carry its contact.
 */
const idOf = (supplier: CooperativeSupplier) => supplier.cooperativeSupplierContactDto.supplierId;

/**
 * 2 is the one value that means not blocked; a missing one counts as blocked.
 */
const isBlocked = ({ invitationType }: CooperativeSupplier) => invitationType !== 2;

/**
 * Kept outside the component so that `toggleBlock`, which is no hook, can look through the same
 * list as the page.
 */
const pages = {
  load: (page: Paging) =>
    HttpClient.get('order/detail/getCooperativeSuppliers', { ...page, accessType: 1 }),
  rows: (data: DataOf<'order/detail/getCooperativeSuppliers'>) => data.cooperativeSuppliersDtoList,
};

/**
 * Goes straight out, without the check against the list that `toggleBlock` has.
 */
const remove = (supplier: CooperativeSupplier) =>
  HttpClient.post('stationProduct/ignorePush', {
    supplierId: idOf(supplier),
    type: 0,
    operationType: supplierOperations.delete,
  });

/**
 * A toggle that is carried out twice undoes itself, so its outcome has to be checkable. `supplier`
 * must be the row as it was before the request, because both the check and the message are worked
 * out from that old state.
 */
const toggleBlock = (supplier: CooperativeSupplier) =>
  makeSure({
    key: `supplier ${idOf(supplier)}`,
    send: (how) =>
      HttpClient.post(
        'stationProduct/ignorePush',
        { supplierId: idOf(supplier), type: '', operationType: supplierOperations.toggleBlock },
        how,
      ),
    // Done means that the same id is listed with the opposite blocking. If `invitationType` was 2,
    // a row with any other value proves it; a row still at 2 doesn't.
    isDone: () =>
      isListed(
        pages,
        (each) => idOf(each) === idOf(supplier) && isBlocked(each) !== isBlocked(supplier),
      ),
    message: isBlocked(supplier) ? '已取消屏蔽' : '已屏蔽',
  });

/** The suppliers that the station has bought from. */
export default function MySupplierPage() {
  const list = usePagedList({ ...pages, keyOf: idOf });
  // An id and not the row, so that after a reload the menu gets the new row and with it the
  // fitting label.
  const [menuId, setMenuId] = useState<string>();
  // Undefined if no menu is asked for or the supplier has left the list; in both cases the menu
  // isn't drawn.
  const menuOf = useListed(list, ({ rows }) => rows.find((row) => idOf(row) === menuId));
  // The list beneath shows whether the supplier has gone.
  useDoubt(() => setMenuId(undefined));

  const [run] = useSubmit(
    async (supplier: CooperativeSupplier, operation: 'delete' | 'toggleBlock') => {
      const reply = await (operation === 'delete' ? remove(supplier) : toggleBlock(supplier));
      // State 0 leaves the menu open for another try. Other states close it, but those besides 200
      // change nothing in the list.
      if (reply.state !== 0) setMenuId(undefined);
      if (reply.state !== 200) return;
      ToastComponent.show(reply.message);
      if (operation === 'delete') list.drop((each) => idOf(each) === idOf(supplier));
      else void list.reload();
    },
  );

  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        firstRows={4}
        empty={{ img: 'img_no_result', content: '暂无供应商' }}
      >
        {(supplier) => (
          <SupplierCard supplier={supplier} onMore={() => setMenuId(idOf(supplier))} />
        )}
      </PagedList>
      {menuOf && (
        <ActionMenu
          actions={[
            {
              icon: 'tousu_copy',
              label: isBlocked(menuOf) ? '取消屏蔽' : '屏蔽挑货状态',
              press: () => run(menuOf, 'toggleBlock'),
            },
            { icon: 'shanchu1', label: '删除', press: () => run(menuOf, 'delete') },
          ]}
          onClose={() => setMenuId(undefined)}
        />
      )}
    </Screen>
  );
}

function SupplierCard({ supplier, onMore }: { supplier: CooperativeSupplier; onMore: () => void }) {
  // Up to three of its products are shown, and a supplier without a product list still gets its
  // card.
  const contact = supplier.cooperativeSupplierContactDto;
  return (
    <Card id={contact.supplierId}>
      <SupplierHead picture={contact.supplierPicture} name={contact.supplierName}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`更多 ${contact.supplierName}`}
          style={styles.more}
          onPress={onMore}
        >
          <IconFont name="more_dian2" size={scaleSize(16)} color={colors.textFaint} />
        </TouchableOpacity>
      </SupplierHead>
      <Tiles>
        {contact.invitationProductDtoList?.slice(0, 3).map((product) => (
          <ProductTile key={product.productId} product={product}>
            <Text variant="small" color="text" numberOfLines={1}>
              {product.productTitle}
            </Text>
            <SupplyPrice price={product.productPrice} />
          </ProductTile>
        ))}
      </Tiles>
      <Text variant="note">累计采购{contact.cumulativePurchase}元</Text>
    </Card>
  );
}

/**
 * The padding widens the touch area by 12 on each side, and the negative margin takes 10 of that
 * back, so the icon's place in the head grows by just 2 a side.
 */
const styles = StyleSheet.create({ more: { margin: -10, padding: 12 } });
