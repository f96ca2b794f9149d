/*
 * Introduces one vehicle type: a picture with its length above and its height beside it, then
 * sections on space, load and suggested use. The vehicle record comes whole in the navigation
 * parameters, so nothing is loaded here. The figures are formatted by the helpers that the charge
 * page uses too, so both screens round alike.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { EmblemTitleView, margin } from './EmblemTitleView';
import { Section } from './Section';
import { figuresOf, tenths } from './vehicleFigures';

type Props = ScreenProps<'MotorcycleTypeIntroducePage'>;

export default function MotorcycleTypeIntroducePage({ params: { carItem } }: Props) {
  const { load, volume, sides } = figuresOf(carItem);
  // The sections in the order shown. Titles double as React keys and so must differ, and whichever
  // entry stands last is drawn without a line under it. The no-break spaces keep a line from
  // breaking between the volume and the measures.
  const facts = [
    ['空间', `容量：${volume}\u00a0\u00a0长宽高：${sides}`],
    ['载重', load],
    ['装载参考', '适合单/双人搬家，多件行李、小型家具、宠物等； 小型物料、少数物件运输。'],
  ] as const;
  return (
    <Screen scroll background={colors.surface}>
      <EmblemTitleView>车型介绍</EmblemTitleView>
      <View style={styles.drawing}>
        <View style={styles.vehicle}>
          <Text variant="small">{tenths(carItem.vehicleLength)}</Text>
          <Image source={pictures.img_width} resizeMode="stretch" style={styles.length} />
          <Picture uri={carItem.typePictureUrl} style={styles.picture} />
          <Text variant="large" bold>
            {carItem.typeName}
          </Text>
        </View>
        <Image source={pictures.img_high} resizeMode="stretch" style={styles.height} />
        <Text variant="small">{tenths(carItem.vehicleHeight)}</Text>
      </View>
      <View style={styles.facts}>
        {facts.map(([title, fact], index) => (
          <Section key={title} title={title} last={index === facts.length - 1}>
            <Text variant="body" color="soft" style={styles.fact}>
              {fact}
            </Text>
          </Section>
        ))}
      </View>
    </Screen>
  );
}

/**
 * Shared by the length mark and the picture, so that the mark spans the picture exactly. The
 * picture's height is 5/8 of it: 256 wide gives 160 high, before scaling.
 */
const width = scaleSize(256);

const styles = StyleSheet.create({
  drawing: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginVertical: scaleSize(16),
  },
  vehicle: { alignItems: 'center' },
  length: { width, height: scaleSize(14), marginTop: -scaleSize(14) },
  picture: { width, height: (width * 5) / 8 },
  height: { width: scaleSize(14), height: scaleSize(140) },
  facts: { marginHorizontal: margin },
  fact: { marginVertical: 6, lineHeight: scaleSize(20) },
});
