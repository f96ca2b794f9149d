import { Platform } from 'react-native';

import { amap, appleMaps, baidu } from './routeLinks';

/** Those that may be installed. */
export const mapApps =
  Platform.OS === 'ios'
    ? [amap('iosamap://path'), baidu('baidumap://map/direction'), appleMaps]
    : [amap('amapuri://route/plan/'), baidu('baidumap://map/direction')];
