/*
 * Shows the pictures of one paper, chosen by the page title: the card list for an identity card,
 * otherwise a single licence or contract.
 */
import { Image, StyleSheet } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';

/** Certificates; the title says which. */
export default function SeeImgPage({ params }: ScreenProps<'SeeImgPage'>) {
  const { title, cardList = [], businessLicense, serviceContract } = params;
  const isCard = title === '法人身份证' || title === '身份证';
  // Titles are compared literally, so the callers' wording matters: any unlisted title shows the
  // contract. A missing address is filtered out below and leaves an empty page.
  const shown = isCard ? cardList : [title === '营业执照' ? businessLicense : serviceContract];
  return (
    <Screen scroll style={styles.page}>
      {shown.filter(Boolean).map((uri, index) => (
        <Image
          key={index}
          source={{ uri }}
          resizeMode="contain"
          accessibilityLabel={title}
          style={isCard ? styles.card : styles.sheet}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 12 },
  card: { width: '100%', aspectRatio: 4 / 3 },
  sheet: { width: '100%', aspectRatio: 3 / 4 },
});
