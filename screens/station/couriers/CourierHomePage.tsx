/*
 * Lists the express companies in two sections, those the station cooperates with and the complete
 * range. The two lists are requested independently, and the page is built on the first: the second
 * fills its section whenever it arrives. Long lists of own companies start folded, and the link in
 * the section head, like the box shown for an empty list, leads to the screen where the choice is
 * made.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { AllCouriers, CourierSection, CourierTile, Tile } from './CourierTiles';

const red = accents.station.main;
/**
 * Tiles are a fifth of the row wide, so nine companies and the unfolding tile make two full rows.
 */
const shownAtFirst = 9;

/** The express companies that the station works with, above all there are. */
export default function CourierHomePage() {
  const { open } = useNav();
  const own = useLoaded(() => HttpClient.get('station/express/allSupportExpress', {}));
  // Read with a question mark further down, so a slow or failed reply leaves the lower section
  // without tiles and doesn't hold up the upper one.
  const all = useLoaded(() => HttpClient.get('express/info/allExpressInfo', {}));
  const [unfolded, setUnfolded] = useState(false);

  const manage = () => open('ManagementCourier');

  // With 12 companies the folded list has 9 tiles and one for more; unfolded, slice gets undefined
  // as its end and returns all 12, followed by the tile that folds them again. With 9 or fewer the
  // extra tile is left out, as there is nothing to hide. An empty list gets the dotted box
  // instead.
  return (
    <Screen scroll loaded={own}>
      {(companies) => (
        <>
          <CourierSection
            title="已合作快递"
            beside={
              <DebouncedTouchable Click={manage} hitSlop={12} style={styles.manage}>
                <IconFont name="bianji" size={scaleSize(13)} color={red} />
                <Text variant="body" color={red}>
                  管理
                </Text>
              </DebouncedTouchable>
            }
          >
            {companies.slice(0, unfolded ? undefined : shownAtFirst).map((company) => (
              <CourierTile key={company.id} company={company} own />
            ))}
            {companies.length > shownAtFirst && (
              <Tile name={unfolded ? '收起' : '更多'} own onPress={() => setUnfolded(!unfolded)}>
                {unfolded ? (
                  <IconFont name="up" size={scaleSize(14)} color={red} />
                ) : (
                  <Text variant="body" color={red}>
                    •••
                  </Text>
                )}
              </Tile>
            )}
            {companies.length === 0 && (
              <DebouncedTouchable Click={manage} style={styles.add}>
                <Text variant="body" color={red}>
                  {' + 添加合作快递'}
                </Text>
              </DebouncedTouchable>
            )}
          </CourierSection>
          <AllCouriers>
            {all.data?.map((company) => (
              <CourierTile key={company.id} company={company} />
            ))}
          </AllCouriers>
        </>
      )}
    </Screen>
  );
}

/**
 * The add box is alone in its row when it appears, so flex: 1 stretches it over the full width.
 */
const styles = StyleSheet.create({
  manage: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  add: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(64),
    marginVertical: scaleSize(8),
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: red,
    borderRadius: 8,
  },
});
