/*
 * Shows the grid of services and passes the pressed one to `enterService`. While the opening of
 * '03' is under way, an overlay with a spinner covers the screen, since that service fetches its
 * vehicle types and a banner before its page can open.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { IconNavGrid } from '@/widgets/kit/menus/IconNavGrid';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { enterService } from './entries';
import { data as homeServiceData } from './homeServiceData';

/** The doors to the five businesses. */
export function ServiceGrid() {
  const nav = useNav();
  // The id is kept because `entering` tells only that something is being opened, not which
  // service.
  const [pressed, setPressed] = useState('');
  // The promise of `enterService` is returned, so that `entering` can last until the requests and
  // the navigation are done.
  const [enter, entering] = useSubmit(({ id }: { id: string }) => {
    setPressed(id);
    return enterService(nav, id);
  });
  return (
    <View style={styles.ground}>
      <IconNavGrid dataArray={homeServiceData} click={enter} iconStyle={styles.icon} />
      {entering && pressed === '03' && (
        <Overlay duration={0}>
          <ActivityIndicator
            size="large"
            color={colors.textFaint}
            accessibilityLabel="正在加载"
            style={styles.spinner}
          />
        </Overlay>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.surface,
  },
  icon: { width: SCREEN_WIDTH * 0.112, height: SCREEN_WIDTH * 0.112 },
  spinner: { flex: 1 },
});
