/*
 * Shows the vehicles on offer as pages to swipe through, where turning to a page chooses its
 * vehicle. The carousel reports a page by its index, and the form looks that index up in the same
 * list, so the pages must keep the order of the vehicles. Pressing a page doesn't choose anything
 * but opens the vehicle's introduction.
 */
import { StyleSheet, View } from 'react-native';

import type { VehicleTypeInfo } from '@/api/delivery/freightOrders';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { OrderBox } from '@/widgets/freight/OrderBox';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { figuresOf } from '../prices/vehicleFigures';

type Props = { vehicles: readonly VehicleTypeInfo[]; onChoose: (index: number) => void };

export function VehicleCarousel({ vehicles, onChoose }: Props) {
  // With no vehicles the whole box is left out, its margin included.
  if (!vehicles.length) return null;
  return (
    <OrderBox style={styles.box}>
      <Carousel
        arrows
        dots={false}
        width={SCREEN_WIDTH - 2 * space.edge}
        height={scaleSize(108)}
        pages={vehicles.map((vehicle) => (
          <Slide key={vehicle.id} vehicle={vehicle} />
        ))}
        onPage={onChoose}
      />
    </OrderBox>
  );
}

function Slide({ vehicle }: { vehicle: VehicleTypeInfo }) {
  const { open } = useNav();
  const { load, volume, sides } = figuresOf(vehicle);
  return (
    <DebouncedTouchable
      style={styles.slide}
      Click={() => open('MotorcycleTypeIntroducePage', { carItem: vehicle })}
    >
      <Text variant="large" bold center>
        {vehicle.typeName}
      </Text>
      <View style={styles.row}>
        <Picture uri={vehicle.typePictureUrl} style={styles.picture} />
        <View style={styles.figures}>
          <Text variant="small">载重：{load}</Text>
          <Text variant="small">容量：{volume}</Text>
          <Text variant="small">长宽高：{sides}</Text>
        </View>
      </View>
    </DebouncedTouchable>
  );
}

/**
 * The box has no side padding because the pages are already as wide as the screen less its two
 * edges, and padding would leave them too little room.
 */
const styles = StyleSheet.create({
  box: { marginTop: 0, marginBottom: space.gap, paddingHorizontal: 0 },
  slide: { flex: 1, justifyContent: 'center', paddingTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.gap },
  picture: { width: scaleSize(112), height: scaleSize(70) },
  figures: { gap: 5 },
});
