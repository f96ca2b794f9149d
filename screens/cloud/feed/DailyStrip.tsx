/*
 * Shows a row of daily news cards that scrolls sideways, each with a square picture, a title, a
 * price and the number of buyers. A tap on a card opens that entry's details, while the link in
 * the strip's heading opens the whole list. Nothing is fetched here: the entries come in as a
 * prop, and while they are undefined the strip shows its heading alone.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { DailyNews } from '@/api/cloud/cloudFeeds';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { Strip } from './Strip';

export function DailyStrip({ entries }: { entries?: DailyNews[] }) {
  const { open } = useNav();
  return (
    <Strip title="每日情报" openAll={() => open('InformationListPage')}>
      {entries?.map(({ newsId, productPictureUrl, productTitle, suggestedPrice, buyNum }) => (
        <TouchableOpacity
          key={newsId}
          accessibilityRole="button"
          activeOpacity={0.9}
          style={styles.card}
          onPress={() =>
            open('InformationDetailsPage', { newsId: String(newsId), title: '每日情报' })
          }
        >
          <Picture uri={productPictureUrl} style={styles.picture} />
          <View style={styles.texts}>
            <Text variant="small" color="text" numberOfLines={2} style={styles.title}>
              {productTitle}
            </Text>
            <MoneyText amount={suggestedPrice} size={type.title} />
            <Text variant="tiny">{buyNum}人已购</Text>
          </View>
        </TouchableOpacity>
      ))}
    </Strip>
  );
}

const side = scaleSize(108);

/**
 * The title is held at two lines of scaleSize(16), so a one-line title takes the same room and the
 * prices stand level from card to card.
 */
const styles = StyleSheet.create({
  card: { width: side, borderRadius: 8, backgroundColor: colors.surface, overflow: 'hidden' },
  picture: { width: side, height: side },
  texts: { gap: 2, padding: 8 },
  title: { height: 2 * scaleSize(16), lineHeight: scaleSize(16) },
});
