import { useContext, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_HEIGHT } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { KeyboardRoom } from '@/widgets/kit/page/KeyboardRoom';
import { Beside } from './Beside';
import { Overlay, useOverlayProgress } from './Overlay';

type Props = {
  children: ReactNode;
  /** Without a title there is no title bar either. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** The close glyph, the back button, or a tap beside the sheet. */
  onClose: () => void;
};

/**
 * A panel that rises from the foot of the dimmed screen and sinks again: `{open && <BottomSheet>}`.
 * It is as high as its content; put long content into a list or `ScrollView` of its own.
 */
export function BottomSheet(props: Props) {
  return (
    <Overlay onBack={props.onClose} duration={250}>
      <Sheet {...props} />
    </Overlay>
  );
}

function Sheet({ children, title, style, onClose }: Props) {
  const progress = useOverlayProgress();
  const [height, setHeight] = useState(SCREEN_HEIGHT);
  const insets = useContext(SafeAreaInsetsContext);
  const sunk = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <View style={styles.screen}>
      <KeyboardRoom>
        <Beside style={styles.beside} onPress={onClose} />
        <Animated.View
          role="dialog"
          aria-label={title}
          style={[
            styles.panel,
            { paddingBottom: insets?.bottom, transform: [{ translateY: sunk }] },
            style,
          ]}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {title !== undefined && (
            <View style={styles.bar}>
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="关闭"
                style={styles.close}
                onPress={onClose}
              >
                <IconFont name="shanchu" size={scaleSize(14)} color={colors.textFaint} />
              </TouchableOpacity>
            </View>
          )}
          {children}
        </Animated.View>
      </KeyboardRoom>
    </View>
  );
}

const barHeight = scaleSize(46);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.backdrop },
  beside: { flex: 1, minHeight: '12%' },
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  bar: { alignItems: 'center', justifyContent: 'center', height: barHeight },
  title: { maxWidth: '70%', fontSize: type.large, fontWeight: 'bold', color: colors.text },
  close: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: barHeight,
    height: barHeight,
  },
});
