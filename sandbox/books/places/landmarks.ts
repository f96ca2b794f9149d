import { refuse } from '@/sandbox/server/call';
import { cities, type City, type Position } from './places';
import { china } from './regions';

type Place = Position & { name: string; address: string; city: City };

const kinds = ['社区服务中心', '农贸市场', '公园', '小学', '图书馆', '体育中心', '便民超市'];
const roads = ['文化路', '人民路', '学府街', '和平巷', '解放路', '幸福街'];

let places: readonly Place[] | undefined;

/** Two places in every town of the cities that have a position, around the city's middle. */
export function allPlaces() {
  places ??= cities.flatMap((city) => {
    const areas = areasOf(city);
    const towns = areas.flatMap((area) => area.children.map((town) => ({ area, town })));
    return towns.flatMap(({ area, town }, index) => {
      const stem = town.name.replace(/(街道|地区|镇|乡|办事处)$/, '');
      return [0, 1].map((which): Place => {
        const number = index * 2 + which;
        // A spiral: the first ones lie in the middle.
        const [turn, reach] = [number * 2.4, 0.004 * Math.sqrt(number)];
        return {
          name: `${stem}${kinds[number % kinds.length]}`,
          address: `${area.name}${town.name}${roads[index % roads.length]}${(number % 90) + 1}号`,
          city,
          latitude: city.latitude + reach * Math.sin(turn),
          longitude: city.longitude + reach * Math.cos(turn),
        };
      });
    });
  });
  return places;
}

export const areasOf = ({ province, city }: City) =>
  china()
    .find(({ name }) => name === province)
    ?.children.find(({ name }) => name === city)?.children ?? [];

/** Somewhere in the city, always the same for the same text. */
function spread(text: string, { latitude, longitude }: Position) {
  let sum = 0;
  for (const letter of text) sum = (sum * 31 + letter.charCodeAt(0)) % 10_007;
  return {
    latitude: latitude + ((sum % 100) - 50) / 1500,
    longitude: longitude + (Math.floor(sum / 100) - 50) / 1500,
  };
}

export function locate(text: string) {
  const place = allPlaces().find(({ address }) => text.endsWith(address));
  if (place) return { latitude: place.latitude, longitude: place.longitude, city: place.city };
  const city =
    cities.find((each) => text.includes(each.city)) ??
    cities.find((each) => text.startsWith(each.city.replace(/市$/, '')));
  const province = city ?? cities.find((each) => text.includes(each.province));
  if (!province) return refuse(400, '没有找到该地址');
  const rest = text.replace(province.province, '').replace(province.city, '');
  return { ...(rest ? spread(rest, province) : province), city: province };
}
