/*
 * Lists the orders that a search found and leaves the look of each row to the function passed as
 * children.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { ExpressOrderRow } from '@/api/station/parcels';
import type { PictureName } from '@/core/look/pictures';
import { space } from '@/core/look/theme';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';

type Props = {
  /**
   * The ids have to differ, as they serve as the keys of the rows.
   */
  rows: readonly ExpressOrderRow[];
  children: (row: ExpressOrderRow) => ReactElement;
  empty: { img: PictureName; content: string };
  edge?: number;
};

/** The result of a search by code or number; it has no pages. */
export function FoundOrders({ rows, children, empty, edge }: Props) {
  // With "handled" a tap on a row counts at once, even while the keyboard is still up.
  return (
    <FlatList
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => children(item)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingHorizontal: edge }]}
      ListEmptyComponent={<EmptyStateView {...empty} style={styles.empty} />}
    />
  );
}

/**
 * Growing the content to the full height gives the empty state room to centre itself in.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: space.gap, paddingVertical: space.gap },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 120 },
});
