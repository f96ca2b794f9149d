import { Image, StyleSheet, View } from 'react-native';

import type { OrderAddress } from '@/api/shopping/orders';
import { fullAddress } from '@/core/format/fullAddress';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents } from '@/core/look/theme';
import { AddressCard } from '@/widgets/order/AddressCard';

export function DeliveryAddress({ address = {} }: { address?: Partial<OrderAddress> }) {
  if (Object.keys(address).length === 0) return null;
  const { contactUser = '', contactPhone = '' } = address;
  return (
    <View style={styles.card}>
      <AddressCard
        contact={`${contactUser}\u00a0${contactPhone}`}
        address={fullAddress(address)}
        color={accents.station.main}
      />
      <Image source={pictures.bg_fw_dizhi} style={styles.stripe} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  stripe: { position: 'absolute', bottom: 0, width: '100%', height: scaleSize(4) },
});
