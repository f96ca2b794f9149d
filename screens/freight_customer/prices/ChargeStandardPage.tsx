/*
 * Shows the freight charges of one area, a carousel page for each vehicle type. The area id is
 * awaited first because the request carries it, and the screen then hands the loaded list to its
 * child function. An empty list gives a notice in place of the carousel. A page sets the vehicle's
 * picture and figures above two tables, the distance bands and the extra costs. The carousel gets
 * a single height for all its pages, taken from the vehicle with the most rows.
 */
import { StyleSheet, View } from 'react-native';

import type { FreightStandard } from '@/api/delivery/deliveryIssuing';
import { hairline, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { Facts } from '@/widgets/freight/details/LabelValueRow';
import { boxes } from '@/widgets/freight/OrderBox';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { readAreaId } from '../issuing/useArea';
import { distanceRows } from './chargeRows';
import { EmblemTitleView, margin } from './EmblemTitleView';
import { figuresOf } from './vehicleFigures';

/**
 * Counts the table rows a page will draw; a missing list counts as none. The carousel's height
 * rests on this, so a table added to Standard must be counted here too, or the longest page would
 * outgrow its room. With 3 distance bands and 2 extra costs the count is 5, and the height becomes
 * 340 + 34 * 5 = 510 before scaling.
 */
const rowsOf = (standard: FreightStandard) =>
  (standard.distanceChargeStandardDtoList?.length ?? 0) +
  (standard.vehicleExtraCostTipsDtoList?.length ?? 0);

export default function ChargeStandardPage() {
  const loaded = useLoaded(async () =>
    HttpClient.get('vehicle/charge/chargingStandard', { areaId: await readAreaId() }),
  );
  // The height is worked out only when there is at least one standard. Math.max over an empty list
  // would give -Infinity.
  return (
    <Screen
      scroll
      loaded={loaded}
      background={colors.surface}
      bar={<EmblemTitleView>收费标准</EmblemTitleView>}
    >
      {(standards) =>
        standards.length ? (
          <Carousel
            arrows
            dots={false}
            width={SCREEN_WIDTH}
            height={scaleSize(340 + 34 * Math.max(...standards.map(rowsOf)))}
            pages={standards.map((standard) => (
              <Standard key={standard.vehicleTypeInfoDto.id} standard={standard} />
            ))}
          />
        ) : (
          <EmptyStateView img="img_no_content" content="暂无数据" />
        )
      }
    </Screen>
  );
}

/**
 * The tapped card passes the vehicle record on whole, so the introduction page can draw it without
 * a request of its own.
 */
function Standard({ standard }: { standard: FreightStandard }) {
  const { open } = useNav();
  const { vehicleTypeInfoDto: carItem, vehicleExtraCostTipsDtoList: extras } = standard;
  const { load, sides, volume } = figuresOf(carItem);
  // The captions are the keys of an object literal, so they appear in the order written and must
  // differ from one another; they serve as React keys as well.
  return (
    <View style={styles.page}>
      <DebouncedTouchable
        style={[boxes.box, styles.card]}
        Click={() => open('MotorcycleTypeIntroducePage', { carItem })}
      >
        <Text variant="large" bold>
          {carItem.typeName}
        </Text>
        <Picture uri={carItem.typePictureUrl} style={styles.picture} />
        <View style={styles.figures}>
          {Object.entries({ 载重: load, 长宽高: sides, 容量: volume }).map(([caption, figure]) => (
            <View key={caption} style={styles.figure}>
              <Text variant="label" bold style={styles.amount}>
                {figure}
              </Text>
              <Text variant="note">{caption}</Text>
            </View>
          ))}
        </View>
      </DebouncedTouchable>
      <Facts rows={distanceRows(standard.distanceChargeStandardDtoList)} />
      <View style={styles.separator}>
        <View style={styles.line} />
        <Text variant="small" color="faint">
          额外费用
        </Text>
        <View style={styles.line} />
      </View>
      <Facts rows={(extras ?? []).map(({ costName, costTips }) => [costName, costTips])} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: margin + 4 },
  card: { alignItems: 'center', marginVertical: space.edge, paddingVertical: scaleSize(16) },
  picture: { width: scaleSize(208), height: scaleSize(130) },
  figures: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'space-around',
    marginTop: space.gap,
  },
  figure: { alignItems: 'center', justifyContent: 'space-between', height: scaleSize(38) },
  amount: { lineHeight: scaleSize(20) },
  separator: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.gap,
    marginVertical: 6,
  },
  line: { width: scaleSize(40), borderTopWidth: hairline, borderColor: colors.textFaint },
});
