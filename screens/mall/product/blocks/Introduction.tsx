/*
 * Puts a centred heading above the page found at url, both in one card.
 */
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { InfoCard } from './DetailInfoRow';

/** The seller's own page about the product. */
export function Introduction({ url }: { url?: string }) {
  // The page is mounted only once there is a url to load; until then the card holds just its
  // heading.
  return (
    <InfoCard>
      <Text style={styles.title}>商品介绍</Text>
      {url && <AutoHeightPage spinner url={url} />}
    </InfoCard>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: scaleSize(12),
    fontSize: type.title,
    fontWeight: 'bold',
    color: colors.text,
    textAlign: 'center',
  },
});
