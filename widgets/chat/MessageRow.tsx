import { Pressable, StyleSheet, View } from 'react-native';

import type { ChatMessage, ChatParty } from '@/api/personal/chat';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { openLink } from '@/platform/openLink';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { messageKinds, splitAtLinks } from './chatRows';

type Props = {
  message: ChatMessage;
  sender: ChatParty;
  beginsRun: boolean;
  onPicture: (address: string) => void;
};

export function MessageRow({ message, sender, beginsRun, onPicture }: Props) {
  const own = message.selfSend === 1;
  return (
    <View style={[styles.row, own && styles.ownRow, beginsRun && styles.firstRow]}>
      <View style={styles.avatarRoom}>
        {beginsRun && <Picture uri={sender.userAvatarUrl} style={styles.avatar} />}
      </View>
      <Bubble message={message} own={own} onPicture={onPicture} />
    </View>
  );
}

type BubbleProps = Pick<Props, 'message' | 'onPicture'> & { own: boolean };

function Bubble({ message, own, onPicture }: BubbleProps) {
  const { messageType, messageContent, resourceUrl = '', productPictureUrl = '' } = message;
  if (messageType === messageKinds.picture) {
    return (
      <Pressable accessibilityLabel="查看图片" onPress={() => onPicture(resourceUrl)}>
        <Picture uri={resourceUrl} style={styles.picture} />
      </Pressable>
    );
  }
  if (messageType === messageKinds.product) {
    return (
      <Pressable style={styles.card} onPress={() => onPicture(productPictureUrl)}>
        <Picture uri={productPictureUrl} style={styles.productPicture} />
        <Text variant="note" color="text" numberOfLines={2} style={styles.productTitle}>
          {message.productTitle}
        </Text>
      </Pressable>
    );
  }
  const parts = splitAtLinks(messageType === messageKinds.text ? messageContent : '');
  return (
    <View style={[styles.bubble, own ? styles.ownBubble : styles.otherBubble]}>
      <Text selectable variant="body" color={own ? 'white' : 'text'} style={styles.text}>
        {parts.map((part, index) =>
          index % 2 ? <Link key={index} text={part} own={own} /> : part,
        )}
      </Text>
    </View>
  );
}

function Link({ text, own }: { text: string; own: boolean }) {
  return (
    <Text
      accessibilityRole="link"
      color={own ? linkOnRed : linkOnWhite}
      style={styles.link}
      onPress={() => openLink(/^www\./i.test(text) ? `https://${text}` : text)}
    >
      {text}
    </Text>
  );
}

const linkOnWhite = '#FF8A00';
const linkOnRed = '#FFD591';
const avatar = scaleSize(36);
const picture = scaleSize(140);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    paddingTop: 6,
    paddingHorizontal: space.edge,
  },
  ownRow: { flexDirection: 'row-reverse' },
  firstRow: { paddingTop: 12 },
  avatarRoom: { width: avatar },
  avatar: { width: avatar, height: avatar, borderRadius: avatar / 2, backgroundColor: colors.line },
  bubble: {
    maxWidth: '72%',
    paddingHorizontal: 11,
    paddingVertical: scaleSize(9),
    borderRadius: 10,
  },
  ownBubble: { borderTopRightRadius: 3, backgroundColor: accents.customer.main },
  otherBubble: { borderTopLeftRadius: 3, backgroundColor: colors.surface },
  text: { minHeight: scaleSize(18), lineHeight: scaleSize(18) },
  link: { textDecorationLine: 'underline' },
  picture: { width: picture, height: picture, borderRadius: 6, backgroundColor: colors.line },
  card: { padding: 8, borderRadius: 10, backgroundColor: colors.surface },
  productPicture: {
    width: picture,
    height: picture,
    borderRadius: 2,
    backgroundColor: colors.page,
  },
  productTitle: { width: picture, marginTop: 6, lineHeight: scaleSize(18) },
});
