import { StyleSheet, View } from 'react-native';

import type { ExpressAddress, ExpressOrderDetail } from '@/api/station/parcels';
import { fullAddress } from '@/core/format/fullAddress';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { Thumbnails } from '@/widgets/kit/pictures/Thumbnails';
import { customerRed } from '../orders/look';
import type { Line } from './detailLines';

const senderOrange = '#FF9A67';

export const Lines = ({ lines }: { lines: readonly Line[] }) =>
  lines.map(([name, value, look]) => (
    <Text key={name} variant="body" color="faint" bold={look === 'bold'} selectable>
      {name}：<Text color="text">{value}</Text>
    </Text>
  ));

export function Parties({ order }: { order: ExpressOrderDetail }) {
  return (
    <>
      <Party letter="寄" color={senderOrange} address={order.startAddress} />
      <Party letter="收" color={customerRed} address={order.endAddress} />
    </>
  );
}

type PartyProps = { letter: string; color: string; address?: ExpressAddress };

function Party({ letter, color, address }: PartyProps) {
  return (
    <View style={styles.party}>
      <View style={[styles.badge, { backgroundColor: color }]}>
        <Text variant="small" color="white">
          {letter}
        </Text>
      </View>
      {address && (
        <View style={styles.address}>
          <Text variant="label" bold numberOfLines={1}>
            {`${address.contactUser}\u00a0\u00a0${address.contactPhone}`}
          </Text>
          <Text variant="small">{fullAddress(address)}</Text>
        </View>
      )}
    </View>
  );
}

export const GoodsPhotos = ({ photos }: { photos?: string[] }) => (
  <Thumbnails pictures={photos} side={scaleSize(80)} style={styles.photos} />
);

const styles = StyleSheet.create({
  party: { flexDirection: 'row', alignItems: 'center', gap: space.edge, paddingVertical: 2 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(24),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
  },
  address: { flex: 1, gap: 3 },
  photos: { gap: space.gap },
});
