import { Image, StyleSheet, View } from 'react-native';

import type { Coupon } from '@/api/station/buyerCenter';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

export function CouponCard({ coupon, usable }: { coupon: Coupon; usable: boolean }) {
  const color = usable ? colors.price : colors.textFaint;
  return (
    <View style={styles.card}>
      <Image source={usable ? pictures.img_coupon : pictures.img_coupon2} style={styles.ground} />
      <View style={styles.worth}>
        <MoneyText
          sign="¥"
          amount={coupon.couponAmount}
          size={setSpText(30)}
          small={type.large}
          style={{ color, fontWeight: 'bold' }}
        />
      </View>
      <View style={styles.terms}>
        <Text variant="body" color={usable ? 'text' : 'soft'} bold numberOfLines={2}>
          {coupon.couponName}
        </Text>
        <Text variant="note" numberOfLines={2}>
          规则：{coupon.couponRemark}
        </Text>
        <Text variant="note">{coupon.couponDeadline}前有效</Text>
      </View>
      <View style={styles.stub}>
        {(usable ? ['去', '使', '用'] : ['已', '失', '效']).map((character) => (
          <Text key={character} variant="label" color={color} bold>
            {character}
          </Text>
        ))}
      </View>
    </View>
  );
}

const width = SCREEN_WIDTH - 2 * space.edge;
const size = { width, height: (width * 100) / 351 };
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

// The three parts lie on those of the picture.
const styles = StyleSheet.create({
  card: { ...size, flexDirection: 'row' },
  ground: { ...size, position: 'absolute' },
  worth: { ...centred, width: '31%' },
  terms: { flex: 1, justifyContent: 'center', gap: 3, paddingHorizontal: space.gap },
  stub: { ...centred, width: '20%', gap: 2 },
});
