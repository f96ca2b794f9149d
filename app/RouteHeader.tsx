import { Image, StyleSheet } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { runHeaderAction, type HeaderAction } from '@/core/navigation/headerActions';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ErrorBoundary } from '@/widgets/kit/page/ErrorBoundary';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import type { Header, HeaderButton } from './routes/headers';

type Props = {
  headerOf: (params: object) => Header;
  params: object;
  routeKey: string;
  /** Absent on the stack's first screen. */
  goBack?: () => void;
};

export function RouteHeader(props: Props) {
  return (
    <ErrorBoundary instead={() => <ScreenBar back={props.goBack} />}>
      <Bar {...props} />
    </ErrorBoundary>
  );
}

function Bar({ headerOf, params, routeKey, goBack }: Props) {
  const header = headerOf(params);
  const { title, look, background = colors.surface, tint, left, right, leftInset } = header;
  const run = (action: HeaderAction) => runHeaderAction(routeKey, action);
  return (
    <ScreenBar
      title={title}
      bold={look === 'flatBold' || look === 'hairlineBold'}
      tint={tint}
      arrowTint={tint ?? (left ? undefined : '#040000')}
      backInset={leftInset}
      back={
        goBack &&
        (() => {
          // Until the screen has installed its own way of leaving there is nothing to hand over.
          if (!left || !run(left)) goBack();
        })
      }
      right={right && <RightButton button={right} press={() => run(right.action)} />}
      style={[look.startsWith('hairline') && styles.lined, { backgroundColor: background }]}
    />
  );
}

function RightButton({ button, press }: { button: HeaderButton; press: () => void }) {
  const { label, icon, color, size = 13, bold, pill, readMark, inset } = button;
  return (
    <DebouncedTouchable
      accessibilityLabel={label ?? '更多'}
      opacity={0.2}
      hitSlop={10}
      Click={press}
      style={[
        styles.right,
        { marginRight: inset },
        pill !== undefined && [styles.pill, { backgroundColor: pill }],
      ]}
    >
      {readMark && <Image source={pictures.icon_yidu} style={styles.readMark} />}
      {icon && <IconFont name={icon.name} size={icon.size} color={color} />}
      {label && (
        <Text style={[{ color, fontSize: setSpText(size) }, bold && styles.bold]}>{label}</Text>
      )}
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  lined: { borderBottomWidth: hairline, borderBottomColor: '#dcdcdc' },
  bold: { fontWeight: 'bold' },
  right: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    width: scaleSize(48),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
    justifyContent: 'center',
  },
  readMark: { width: scaleSize(12), height: scaleSize(12), marginRight: 3 },
});
