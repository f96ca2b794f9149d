import { StyleSheet } from 'react-native';

import { scaleSize, setSpText } from '../../../core/ScreenScale';
import { Text } from '../../../core/Text';
import { colors } from '../../../core/theme';
import { AutoHeightPage } from '../../../widgets/kit/AutoHeightPage';
import { InfoCard } from './DetailInfoRow';

/** The seller's own page about the product. */
export function Introduction({ url }: { url?: string }) {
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
    fontSize: setSpText(15),
    fontWeight: 'bold',
    color: colors.text,
    textAlign: 'center',
  },
});
