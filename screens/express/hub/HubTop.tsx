/*
 * Draws the top of the customer's parcel page: a banner picture with the back button, and a panel
 * with the waybill search and the tabs. The panel keeps only the typed text; the chosen tab comes
 * from the page and goes back through `choose`. The tab also decides which parcels a search
 * covers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { parcelRoles } from '@/api/station/parcels';
import { singleBlanks } from '@/core/input/inputRules';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { keepsFocus } from '@/platform/composing';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { card } from '../orders/look';
import { SearchPill, useEndOfEditing } from '../orders/SearchPill';

/**
 * The order here is the order on screen, and positions in this list translate between the tab
 * bar's index and the tab's title. `HubTab` is derived from it, so a renamed title shows up as a
 * type error wherever the old one is compared.
 */
const titles = ['我收的', '我寄的', '寄快递'] as const;
export type HubTab = (typeof titles)[number];

/** Its picture reaches down behind the panel. */
export function HubBanner({ back }: { back: () => void }) {
  const { data } = useLoaded(() =>
    HttpClient.get('bannerPicture/getBannerPictures', { ascription: 0, locationNumber: 11 }),
  );
  // With no picture loaded, the coloured background of the frame stays visible instead.
  const uri = data?.bannerPicturesDtoList?.[0]?.bannerPictureUrl;
  return (
    <View style={styles.banner}>
      <View style={styles.picture}>
        {!!uri && <Image source={{ uri }} style={StyleSheet.absoluteFill} />}
      </View>
      <LinearGradient colors={['rgba(0,0,0,0.3)', 'rgba(0,0,0,0)']}>
        <ScreenBar back={back} tint={colors.textOnAccent} style={styles.clear} />
      </LinearGradient>
    </View>
  );
}

type PanelProps = { tab: HubTab; choose: (tab: HubTab) => void; wide: boolean };

export function HubPanel({ tab, choose, wide }: PanelProps) {
  const { open } = useNav();
  const [text, setText] = useState('');
  const { field, leaveField } = useEndOfEditing((expressNumber) => {
    // Only the tab of sent parcels searches those. The sending tab has no parcels of its own and
    // searches the received ones, like the first tab.
    const type = tab === '我寄的' ? 1 : 0;
    if (expressNumber.trim()) open('ExpressSearchResult', { expressNumber, type });
  });
  const scan = () => {
    leaveField();
    open('ScanScreen', { userRole: parcelRoles.customer });
  };
  return (
    <View style={[styles.panel, wide && styles.wide]}>
      <SearchPill onScan={scan}>
        <SearchField
          {...field}
          placeholder="请输入快递单号"
          rule={singleBlanks}
          text={text}
          onChangeText={setText}
        />
      </SearchPill>
      <View ref={keepsFocus}>
        <StatusTabs
          tabs={titles.map((title) => ({ title }))}
          chosen={titles.indexOf(tab)}
          accent={accents.parcel}
          choose={(index) => {
            leaveField();
            choose(titles[index]!);
          }}
        />
      </View>
    </View>
  );
}

/**
 * The picture's full height. On a screen 375 wide it is 210, but the banner takes up
 * `scaleSize(60)` less, and that difference is the strip reaching down behind the panel.
 */
const height = SCREEN_WIDTH * 0.56;

/**
 * The wide panel gives up its side margin and doubles its side padding. Margin and padding were
 * one `space.edge` each before, so the search field and tabs stay in place while the background
 * grows to the screen's edges.
 */
const styles = StyleSheet.create({
  banner: { height: height - scaleSize(60) },
  picture: {
    position: 'absolute',
    left: 0,
    right: 0,
    height,
    backgroundColor: accents.parcel.from,
  },
  clear: { backgroundColor: 'transparent' },
  panel: { ...card, marginHorizontal: space.edge, padding: space.edge, paddingBottom: 4 },
  wide: { marginHorizontal: 0, paddingHorizontal: 2 * space.edge, borderRadius: 0 },
});
