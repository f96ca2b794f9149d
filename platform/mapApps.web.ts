import { amapSite, baidu } from './routeLinks';

/** Their sites, which hand over to the app where there is one. */
export const mapApps = [
  amapSite,
  baidu('https://api.map.baidu.com/direction', { output: 'html', region: '全国' }),
];
