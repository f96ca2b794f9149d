/** In GCJ-02. */
export type Waypoint = { latitude: number; longitude: number; title: string };

export type MapApp = { name: string; link: (from: Waypoint, to: Waypoint) => string };

const address = (base: string, fields: Record<string, string | number>) =>
  `${base}?${Object.entries(fields)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

export const amap = (base: string): MapApp => ({
  name: '高德地图',
  link: (from, to) =>
    address(base, {
      sourceApplication: 'Tavimo',
      slat: from.latitude,
      slon: from.longitude,
      sname: from.title,
      dlat: to.latitude,
      dlon: to.longitude,
      dname: to.title,
      dev: 0,
      t: 0,
    }),
});

const amapPoint = ({ latitude, longitude, title }: Waypoint) =>
  `${longitude},${latitude},${title.replaceAll(',', ' ')}`;

export const amapSite: MapApp = {
  name: '高德地图',
  link: (from, to) =>
    address('https://uri.amap.com/navigation', {
      from: amapPoint(from),
      to: amapPoint(to),
      mode: 'car',
    }),
};

const baiduPoint = ({ latitude, longitude, title }: Waypoint) =>
  `name:${title.replaceAll('|', ' ')}|latlng:${latitude},${longitude}`;

export const baidu = (base: string, more: Record<string, string> = {}): MapApp => ({
  name: '百度地图',
  link: (from, to) =>
    address(base, {
      origin: baiduPoint(from),
      destination: baiduPoint(to),
      coord_type: 'gcj02',
      mode: 'driving',
      src: 'com.tavimo.app',
      ...more,
    }),
});

export const appleMaps: MapApp = {
  name: '苹果地图',
  link: (from, to) =>
    address('https://maps.apple.com/', {
      saddr: `${from.latitude},${from.longitude}`,
      daddr: `${to.latitude},${to.longitude}`,
      dirflg: 'd',
    }),
};
