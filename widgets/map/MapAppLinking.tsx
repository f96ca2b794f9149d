import { Linking } from 'react-native';

import type { Position } from '@/core/position';
import { showSystemToast } from '@/core/systemToast';
import { mapApps } from '@/platform/mapApps';
import type { Waypoint } from '@/platform/routeLinks';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { openOverlay } from '@/widgets/kit/overlays/Overlay';

/** Lets the user choose an installed map app, which shows the way to drive. Positions are GCJ-02. */
async function planRoute(from: Waypoint, to: Waypoint) {
  const routes = mapApps.map(({ name, link }) => ({ name, url: link(from, to) }));
  const usable = await Promise.all(
    routes.map(({ url }) => Linking.canOpenURL(url).catch(() => false)),
  );
  const actions = routes
    .filter((_, index) => usable[index])
    .map(({ name, url }) => ({
      icon: 'daohang' as const,
      label: name,
      press() {
        close();
        Linking.openURL(url).catch(() => showSystemToast(`无法打开${name}`));
      },
    }));
  if (!actions.length) return showSystemToast('请先安装高德地图或百度地图');
  const close = openOverlay(<ActionMenu actions={actions} onClose={() => close()} />, () =>
    close(),
  );
}

export const MapAppLinking = {
  planRoute,
  /** From where the user is to an address of the server's. */
  driveTo: (here: Position, { detailAddress, ...to }: Position & { detailAddress: string }) =>
    planRoute({ ...here, title: '您目前所在位置' }, { ...to, title: detailAddress }),
};
