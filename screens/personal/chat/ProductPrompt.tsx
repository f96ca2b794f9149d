import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { UserChatDto } from '@/api/personal/chat';
import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ChatRow } from '@/widgets/chat/chatRows';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';

export const promptRow: ChatRow = { kind: 'prompt', key: 'prompt' };

/** Not where the product's card is the last thing that was said. */
export function wantsPrompt(rows: readonly ChatRow[], productId: string) {
  const last = rows.at(-1);
  if (!productId) return false;
  return !last || (last.kind === 'message' && last.message.messageContent !== String(productId));
}

type Props = {
  product: NonNullable<UserChatDto['productSimpleDto']>;
  onOpen: () => void;
  onSend: () => void;
};

/** Offers to send the card of the product that the chat was opened from. */
export function ProductPrompt({ product, onOpen, onSend }: Props) {
  const [time] = useState(() => format(now(), 'hh:mm'));
  return (
    <View style={styles.block}>
      <Text variant="note" center>
        {time}
      </Text>
      <View style={styles.card}>
        <DebouncedTouchable style={styles.product} Click={onOpen}>
          <Picture uri={product.productPictureUrl} style={styles.picture} />
          <Text variant="body" numberOfLines={2} style={styles.title}>
            {product.productTitle}
          </Text>
        </DebouncedTouchable>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={styles.send}
          onPress={() => onSend()}
        >
          <Text variant="note" color="white">
            发给客服
          </Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, paddingTop: 16, paddingHorizontal: scaleSize(40) },
  card: { borderRadius: 8, backgroundColor: colors.surface },
  product: { flexDirection: 'row', gap: 10, padding: space.edge, paddingBottom: scaleSize(26) },
  picture: { width: scaleSize(50), height: scaleSize(50), borderRadius: 4 },
  title: { flex: 1, lineHeight: scaleSize(18) },
  send: {
    position: 'absolute',
    right: space.edge,
    bottom: scaleSize(9),
    justifyContent: 'center',
    height: scaleSize(24),
    paddingHorizontal: 12,
    borderRadius: scaleSize(12),
    backgroundColor: accents.customer.main,
  },
});
