export type City = {
  province: string;
  city: string;
  areaCode: string;
  latitude: number;
  longitude: number;
};

const rows = `
北京市 北京市 110101 39.9042 116.4074
天津市 天津市 120101 39.0842 117.2009
河北省 石家庄市 130102 38.0428 114.5149
山西省 太原市 140105 37.8706 112.5489
内蒙古自治区 呼和浩特市 150102 40.8424 111.7492
辽宁省 沈阳市 210102 41.8057 123.4315
辽宁省 大连市 210202 38.9140 121.6147
吉林省 长春市 220102 43.8171 125.3235
黑龙江省 哈尔滨市 230102 45.8038 126.5349
上海市 上海市 310101 31.2304 121.4737
江苏省 南京市 320102 32.0603 118.7969
江苏省 苏州市 320505 31.2989 120.5853
浙江省 杭州市 330106 30.2741 120.1551
浙江省 宁波市 330203 29.8683 121.5440
安徽省 合肥市 340102 31.8206 117.2272
福建省 福州市 350102 26.0745 119.2965
福建省 厦门市 350203 24.4798 118.0894
江西省 南昌市 360102 28.6820 115.8579
山东省 济南市 370102 36.6512 117.1201
山东省 青岛市 370202 36.0671 120.3826
河南省 郑州市 410102 34.7466 113.6253
湖北省 武汉市 420102 30.5928 114.3055
湖南省 长沙市 430102 28.2282 112.9388
广东省 广州市 440103 23.1291 113.2644
广东省 深圳市 440303 22.5431 114.0579
广西壮族自治区 南宁市 450102 22.8170 108.3665
海南省 海口市 460105 20.0440 110.1999
海南省 三亚市 460203 18.2528 109.5119
重庆市 重庆市 500101 29.5630 106.5516
四川省 成都市 510104 30.5728 104.0668
贵州省 贵阳市 520102 26.6470 106.6302
云南省 昆明市 530102 25.0389 102.7183
西藏自治区 拉萨市 540102 29.6520 91.1721
陕西省 西安市 610102 34.3416 108.9398
甘肃省 兰州市 620102 36.0611 103.8343
青海省 西宁市 630102 36.6171 101.7782
宁夏回族自治区 银川市 640104 38.4872 106.2309
新疆维吾尔自治区 乌鲁木齐市 650102 43.8256 87.6168
台湾省 台北市 710100 25.0330 121.5654
香港特别行政区 香港特别行政区 810100 22.3193 114.1694
澳门特别行政区 澳门特别行政区 820100 22.1987 113.5439`;

export const cities: readonly City[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [province = '', city = '', areaCode = '', latitude, longitude] = row.split(' ');
    return {
      province,
      city,
      areaCode,
      latitude: Number(latitude),
      longitude: Number(longitude),
    };
  });

export type Position = { latitude: number; longitude: number };

/** In kilometres. */
export function distance(a: Position, b: Position) {
  const radians = Math.PI / 180;
  const [up, right] = [
    (a.latitude - b.latitude) * radians,
    (a.longitude - b.longitude) * radians,
  ] as const;
  const chord =
    Math.sin(up / 2) ** 2 +
    Math.cos(a.latitude * radians) * Math.cos(b.latitude * radians) * Math.sin(right / 2) ** 2;
  return 12742 * Math.asin(Math.sqrt(chord));
}

export const nearest = <Place extends Position>(places: readonly Place[], to: Position) =>
  places.reduce((best, place) => (distance(place, to) < distance(best, to) ? place : best));
