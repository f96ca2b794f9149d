/*
 * Draws the header of the desk: links on the right and a title that opens a menu of the two kinds.
 * The chosen kind belongs to the parent, which hears of a pick through `choose`; the bar itself
 * remembers no more than whether the menu is open. The current kind also decides which links are
 * shown and where they lead.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ExpressOrderType } from '@/api/station/parcels';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';
import { useNav } from '@/core/navigation/useNav';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { stationBlue } from '../orders/look';
import { kinds } from './deskQuery';

type Props = {
  /**
   * Used as a key into `kinds` and passed on as the index of the history page, so that page opens
   * on the kind being viewed.
   */
  kind: ExpressOrderType;
  choose: (kind: ExpressOrderType) => void;
  back: () => void;
};

export function DeskBar({ kind, choose, back }: Props) {
  const { open } = useNav();
  const [choosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  // A plain function that returns an element, not a component. Declared as a component in here it
  // would be a new type at each render, and its touchables would be mounted afresh.
  const link = (label: string, press: () => void) => (
    <TouchableOpacity accessibilityRole="button" style={styles.link} onPress={press}>
      <Text variant="body">{label}</Text>
    </TouchableOpacity>
  );
  // The full-size pressable comes before the menu and so lies beneath it: a tap beside the menu
  // closes it, a tap on an entry reaches the entry. The overlay's own back action closes it as
  // well.
  return (
    <View>
      <ScreenBar
        back={back}
        right={
          <>
            {kind === 0
              ? link('存放', () => open('DepositPage', { title: '快递存放' }))
              : link('新增', () => open('NewlyIncreasedPage'))}
            {link('历史', () => open('HistoryOrders', { index: kind }))}
          </>
        }
      />
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={choosing}
        style={styles.title}
        onPress={() => setChoosing(true)}
      >
        <Text variant="header">{kinds[kind].title}</Text>
        <IconFont name="down" size={scaleSize(11)} style={choosing && styles.turned} />
      </TouchableOpacity>
      {choosing && (
        <Overlay onBack={close} duration={120}>
          <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={close} />
          <View role="menu" style={styles.menu}>
            {([0, 1] as const).map((each) => (
              <TouchableOpacity
                key={each}
                accessibilityRole="menuitem"
                style={styles.entry}
                onPress={() => {
                  // Closes the menu for the current kind too, and `choose` is then called with the
                  // same value again.
                  close();
                  choose(each);
                }}
              >
                <Text variant="label" color={each === kind ? stationBlue : 'text'}>
                  {kinds[each].title}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
        </Overlay>
      )}
    </View>
  );
}

/**
 * The title is laid over the bar and centred on its own, so the width of the links doesn't shift
 * it. Its top starts below the status bar. The menu begins 10 above the lower edge of the header,
 * which brings it close to the title.
 */
const styles = StyleSheet.create({
  title: {
    position: 'absolute',
    top: statusBarHeight,
    bottom: 0,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  link: { paddingVertical: 12, paddingLeft: scaleSize(14) },
  menu: {
    alignSelf: 'center',
    width: scaleSize(120),
    marginTop: headerHeight - 10,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 12px rgba(0,0,0,0.18)',
  },
  entry: { alignItems: 'center', justifyContent: 'center', height: scaleSize(42) },
});
