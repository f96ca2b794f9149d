/*
 * Draws the top of a product page in two forms, one lying over the pictures and one below a plain
 * title bar. Both take their opacity from the page's scroll value through fading, so the animation
 * needs no state in the bars. The tabs inside them listen to that same value and turn it into a
 * marked section by way of the measured tops in sections. A tap goes the other way: it looks up a
 * top and hands it to jump, and the scrolling that follows moves the mark.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';

import { fading } from '@/core/hooks/useScrolled';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';
import { TitleTabBar } from '@/widgets/kit/menus/TitleTabBar';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { sectionInView, sections as titles, type Goods } from './goods';
import { stripHeight, type Sections } from './sections';
import { ShareButton } from './ShareButton';

type Props = {
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  /**
   * tops() is asked anew at each scroll event and each tap, so the offsets used are those of that
   * moment.
   */
  sections: Sections;
  /**
   * Gets 0 for the first tab and a top taken from sections for a later one.
   */
  jump: (offset: number) => void;
  back: () => void;
};

// A bar is there after some 290 units of scrolling, its dark buttons have gone after some 210.
const perUnit = 0.0035;
/**
 * Reaches its end at 1 / 0.0035, about 286 units.
 */
const appearing = (scrolled: Animated.Value) => fading(scrolled, 0, 1 / perUnit);
/**
 * Starts at 0.75, so that the pictures show through the dark discs, and for that reason ends
 * sooner, at 0.75 / 0.0035 or about 214 units.
 */
const disappearing = (scrolled: Animated.Value) => fading(scrolled, 0, 0.75 / perUnit, [0.75, 0]);

/** Lies over the pictures: two dark buttons that a white bar takes in as the page is scrolled. */
export function CustomerBar({ asked, back, ...tabs }: Props & Pick<Goods, 'asked'>) {
  const { scrolled } = tabs;
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.ground, { opacity: appearing(scrolled) }]}>
        <SectionTabs {...tabs} />
      </Animated.View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="返回"
        hitSlop={8}
        style={styles.button}
        onPress={back}
      >
        <FadingGlyph name="fanhui_bold" scrolled={scrolled} />
      </TouchableOpacity>
      <ShareButton asked={asked} style={styles.button}>
        <FadingGlyph name="icon_share" scrolled={scrolled} />
      </ShareButton>
    </View>
  );
}

/** A plain bar; its strip of tabs appears as the page is scrolled. */
export function PurchaseBar({ back, ...tabs }: Props) {
  return (
    <View style={styles.above}>
      <ScreenBar title="商品详情" back={back} />
      <Animated.View style={[styles.strip, { opacity: appearing(tabs.scrolled) }]}>
        <SectionTabs {...tabs} />
      </Animated.View>
    </View>
  );
}

/** Follows the scrolling by itself, so that nothing around it is drawn again. */
function SectionTabs({ scrolled, sections, jump }: Omit<Props, 'back'>) {
  // A tap does not set this; the mark moves when the scroll value reports a new position.
  const [marked, setMarked] = useState(0);
  // Starts as true because the listener speaks up only once the value changes. An opacity near 0
  // does not by itself keep the tabs from taking taps or being read aloud, so this does.
  const [hidden, setHidden] = useState(true);
  // Runs at each scroll event, but React skips a state that stays the same, so the tabs are drawn
  // again only when the section changes or the value crosses 1.
  useEffect(() => {
    const listener = scrolled.addListener(({ value }) => {
      setMarked(sectionInView(value, sections.tops()));
      setHidden(value <= 1);
    });
    // Without this a listener would outlive the tabs, or pile up when scrolled or sections is
    // replaced.
    return () => scrolled.removeListener(listener);
  }, [scrolled, sections]);
  // The tops leave out the first section, so tab 2 reads tops()[1] and tab 1 reads tops()[0],
  // while tab 0 goes to the very start.
  return (
    <View aria-hidden={hidden} style={hidden && styles.untouchable}>
      <TitleTabBar
        datas={titles.map((title, index) => ({ title, select: index === marked }))}
        subjectColor={colors.price}
        listViewStyle={styles.tabs}
        changeSelect={(_, index) => jump(index === 0 ? 0 : sections.tops()[index - 1]!)}
      />
    </View>
  );
}

/**
 * Lays two copies of one glyph over each other, white on a dark disc and dark on nothing, and
 * fades between them. The disc is absolute and takes no room, so both are centred in the button
 * around them.
 */
function FadingGlyph({ name, scrolled }: { name: IconName; scrolled: Animated.Value }) {
  const glyph = scaleSize(15);
  return (
    <>
      <Animated.View style={[styles.disc, { opacity: disappearing(scrolled) }]}>
        <IconFont name={name} size={glyph} color="#fff" />
      </Animated.View>
      <Animated.View style={{ opacity: appearing(scrolled) }}>
        <IconFont name={name} size={glyph} color={colors.text} />
      </Animated.View>
    </>
  );
}

/**
 * Shared by the button and its dark disc, which must be equally large to cover each other.
 */
const disc = scaleSize(30);

/**
 * The box-none entries let touches fall through the empty parts of a bar to the page below, while
 * the buttons and tabs inside still take theirs.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: headerHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  ground: {
    ...StyleSheet.absoluteFill,
    paddingTop: statusBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    pointerEvents: 'box-none',
  },
  tabs: { width: scaleSize(180) },
  untouchable: { pointerEvents: 'none' },
  button: { width: disc, height: disc, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: '#000',
  },
  above: { zIndex: 1 },
  strip: {
    position: 'absolute',
    top: headerHeight,
    left: 0,
    right: 0,
    height: stripHeight,
    justifyContent: 'center',
    backgroundColor: colors.surface,
    pointerEvents: 'box-none',
  },
});
