import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { runHeaderAction } from '../core/headerActions';
import { headerHeight, statusBarHeight } from '../core/headerHeight';
import { IconFont } from '../core/IconFont';
import { pictures } from '../core/pictures';
import { hairline, scaleSize, setSpText } from '../core/ScreenScale';
import { Text } from '../core/Text';
import { colors } from '../core/theme';
import type { Header, HeaderButton } from './headers';

type Props = {
  header: Header;
  routeKey: string;
  /** Absent on the stack's first screen. */
  goBack?: () => void;
};

export function RouteHeader({ header, routeKey, goBack }: Props) {
  const { title, look, background = colors.surface, tint = colors.text, left, right } = header;
  const bold = look === 'flatBold' || look === 'hairlineBold';
  const lined = look === 'hairline' || look === 'hairlineBold';
  return (
    <View style={[styles.bar, lined && styles.lined, { backgroundColor: background }]}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, { color: tint }, bold && styles.bold]}
      >
        {title}
      </Text>
      {goBack && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="返回"
          activeOpacity={0.7}
          hitSlop={10}
          style={[styles.back, { marginLeft: header.leftInset ?? 0 }]}
          onPress={() => {
            // Until the screen has installed its own way of leaving there is nothing to hand over.
            if (!left || !runHeaderAction(routeKey, left)) goBack();
          }}
        >
          <IconFont
            name="fanhui_bold"
            size={scaleSize(15)}
            color={header.tint ?? (left ? colors.text : '#040000')}
          />
        </TouchableOpacity>
      )}
      {right && (
        <RightButton button={right} press={() => runHeaderAction(routeKey, right.action)} />
      )}
    </View>
  );
}

function RightButton({ button, press }: { button: HeaderButton; press: () => void }) {
  const { label, icon, color, size = 13, bold, pill, readMark } = button;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label ?? '更多'}
      hitSlop={10}
      onPress={press}
      style={[styles.right, pill !== undefined && [styles.pill, { backgroundColor: pill }]]}
    >
      {readMark && <Image source={pictures.icon_yidu} style={styles.readMark} />}
      {icon && <IconFont name={icon.name} size={icon.size} color={color} />}
      {label && (
        <Text style={[{ color, fontSize: setSpText(size) }, bold && styles.bold]}>{label}</Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: headerHeight,
    paddingTop: statusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  lined: { borderBottomWidth: hairline, borderBottomColor: '#dcdcdc' },
  title: {
    position: 'absolute',
    left: scaleSize(80),
    right: scaleSize(80),
    top: statusBarHeight,
    lineHeight: headerHeight - statusBarHeight,
    fontSize: setSpText(18),
    textAlign: 'center',
  },
  bold: { fontWeight: 'bold' },
  back: {
    left: 5,
    width: scaleSize(30),
    height: scaleSize(30),
    alignItems: 'center',
    justifyContent: 'center',
  },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', marginRight: 12 },
  pill: {
    width: scaleSize(48),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
    justifyContent: 'center',
  },
  readMark: { width: scaleSize(12), height: scaleSize(12), marginRight: 3 },
});
