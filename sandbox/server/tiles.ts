/*
 * Draws street-map tiles as PNGs by computing each pixel from its place in the world. findTile
 * checks the name, keeps finished tiles in `drawn` and hands new ones to draw, which bends the
 * pixel's coordinates, asks crossing what lies there along each axis, and blends ground, water,
 * kerb and street face in that order. Random choices come from chance over street and house
 * numbers, so neighbouring tiles choose alike.
 */
import { drawPng } from './png';

// Streets made up from numbers, the same at every zoom. Lengths are pixels at zoom 16: two metres.
const world = 256 * 2 ** 16;
const side = 512;
const block = 104;

const paints = {
  ground: 0xf3f1ec,
  house: 0xe6e3dc,
  park: 0xcfe8c4,
  campus: 0xe3eaf2,
  water: 0xabd3f2,
};

/** Every `every`th street is of this kind; `least` is its half width in a picture's pixels. */
const streets = [
  { every: 1, from: 14, half: 3, least: 1.2, face: 0xffffff, kerb: 0xe4e1da },
  { every: 3, from: 12, half: 6, least: 2.2, face: 0xffffff, kerb: 0xdcd8cf },
  { every: 12, from: 10, half: 10, least: 3.4, face: 0xffe9ad, kerb: 0xedcf86 },
  { every: 48, from: 8, half: 13, least: 3.8, face: 0xffcd8a, kerb: 0xeaaf62 },
];

function place(latitude: number, longitude: number) {
  const north = Math.asinh(Math.tan((latitude * Math.PI) / 180));
  return { x: (longitude / 360 + 0.5) * world, y: (0.5 - north / (2 * Math.PI)) * world };
}

// 西湖, 钱塘江 and the canal.
const lake = { ...place(30.2445, 120.1435), across: 560, down: 720 };
const river = { ...place(30.215, 120.19), half: 230 };
const canal = { ...place(30.3, 120.149), half: 15 };

/** From 0 to 1, always the same for the same numbers. */
function chance(a: number, b: number) {
  const mixed = Math.imul(a, 374761393) + Math.imul(b, 668265263);
  const stirred = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((stirred ^ (stirred >>> 16)) >>> 0) / 2 ** 32;
}

/**
 * The last mask drops the fraction and the bits that spill into the channel below: black over
 * white at 0.5 gives 0x7f80 in green, kept as 0x7f00.
 */
const channel = (under: number, over: number, share: number, mask: number) =>
  ((under & mask) * (1 - share) + (over & mask) * share) & mask;

function blend(under: number, over: number, share: number) {
  if (share <= 0) return under;
  if (share >= 1) return over;
  return (
    channel(under, over, share, 0xff0000) |
    channel(under, over, share, 0xff00) |
    channel(under, over, share, 0xff)
  );
}

const bend = (along: number) => 150 * Math.sin(along / 1300) + 34 * Math.sin(along / 370);
/**
 * A street strays at most 0.3 of a block, 31.2, from its even place, so streets keep their order
 * and neighbours lie at least 41.6 apart. crossing relies on both.
 */
const streetAt = (number: number) => (number + 0.6 * (chance(number, 7) - 0.5)) * block;

/** What a line across the streets meets at one point; a block has `houses` houses along it. */
function crossing(at: number, houses: number, zoom: number, pixel: number) {
  const lane = Math.round(at / block);
  const number = at < streetAt(lane) ? lane - 1 : lane;
  // Ten units are left free beside each street. With 2 houses and streets at 0 and 104, a point at
  // 31 gives 2 * 21 / 84 = 0.5, the middle of the first house.
  const plot =
    (houses * (at - streetAt(number) - 10)) / (streetAt(number + 1) - streetAt(number) - 20);
  const built =
    zoom >= 15 && plot > 0 && plot < houses && Math.abs((plot % 1) - 0.5) < 0.85 / houses;
  const near = streets
    .filter(({ from }) => zoom >= from)
    .map((kind) => {
      const away = Math.abs(at - streetAt(Math.round(at / block / kind.every) * kind.every));
      return { kind, share: Math.max(kind.half / pixel, kind.least) - away / pixel };
    });
  // The last kind in `streets` is the widest, so findLast lets it win where several meet; -1.5
  // leaves room for the kerb outside the face.
  return {
    lane,
    number,
    quarter: Math.floor(number / (zoom < 12 ? 12 : 3)),
    house: built ? number * houses + Math.floor(plot) : 0,
    street: near.findLast(({ share }) => share > -1.5),
  };
}

type Crossing = ReturnType<typeof crossing>;

/** Looks crossings up to a quarter of a pixel, and works each out once. */
function crossings(from: number, houses: number, zoom: number, pixel: number) {
  // 3072 quarter-pixel steps are 768 pixels: the tile's 512 and 128 spare at either end. bend
  // changes by less than 0.21 per unit, under 108 pixels over a tile, so the steps stay within.
  const known: Crossing[] = new Array(6 * side);
  const start = from - (pixel * side) / 4;
  return (at: number) => {
    const step = Math.round((4 * (at - start)) / pixel);
    return (known[step] ??= crossing(start + (step * pixel) / 4, houses, zoom, pixel));
  };
}

function groundAt(across: Crossing, down: Crossing) {
  const use = chance(across.quarter, down.quarter);
  if (use < 0.07) return paints.park;
  if (use < 0.15) return paints.campus;
  const stands = across.house && down.house && chance(across.house, down.house) > 0.2;
  return stands ? paints.house : paints.ground;
}

/** Only wide streets have bridges, and some lanes end at a block. */
function streetOf({ street, lane }: Crossing, along: Crossing, inRiver: boolean) {
  if (!street || (inRiver && street.kind.every < 12)) return undefined;
  return street.kind.every === 1 && chance(lane, along.number) < 0.25 ? undefined : street;
}

function draw(zoom: number, tileX: number, tileY: number) {
  const pixel = world / 2 ** zoom / side;
  const along = (tile: number) =>
    Array.from({ length: side }, (_, index) => (tile * side + index + 0.5) * pixel);
  const [xs, ys] = [along(tileX), along(tileY)];
  const [bendsX, bendsY] = [xs.map(bend), ys.map(bend)];
  const acrossAt = crossings(xs[0]! + bendsY[0]!, 2, zoom, pixel);
  const downAt = crossings(ys[0]! + bendsX[0]!, 3, zoom, pixel);

  return drawPng(side, (column, row) => {
    const x = xs[column]!;
    const y = ys[row]!;
    const bendX = bendsX[column]!;
    const bendY = bendsY[row]!;
    const east = (x - lake.x + 0.6 * bendY) / lake.across;
    const south = (y - lake.y + 0.6 * bendX) / lake.down;
    // Negative in the water and 0 on the shore, where water and park mix half and half. The park
    // ring reaches 70 units out and returns before any street is drawn.
    const toLake = (Math.sqrt(east * east + south * south) - 1) * lake.across;
    if (toLake < 70) return blend(paints.park, paints.water, 0.5 - toLake / pixel);

    // 0.78 is about 1 / sqrt(1 + 0.8 * 0.8), which turns the vertical gap to a slanting river into
    // the distance straight across.
    const toRiver = Math.abs(y - river.y + 0.8 * (x - river.x) + bendX) * 0.78 - river.half;
    const toCanal = y < lake.y ? Math.abs(x - canal.x - 1.4 * bendY) - canal.half : Infinity;
    const across = acrossAt(x + bendY);
    const down = downAt(y + bendX);
    const wet = 0.5 - Math.min(toRiver, toCanal) / pixel;
    let color = blend(groundAt(across, down), paints.water, wet);
    const upright = streetOf(across, down, toRiver < 0);
    const level = streetOf(down, across, toRiver < 0);
    if (!upright && !level) return color;
    const both = [upright, level].filter((street) => !!street);
    both.sort((a, b) => a.kind.every - b.kind.every);
    // All kerbs go under all faces, so no kerb line cuts across a junction, and the wider street
    // comes last in each pass.
    for (const { kind, share } of both) color = blend(color, kind.kerb, share + 1.5);
    for (const { kind, share } of both) color = blend(color, kind.face, share);
    return color;
  });
}

const drawn = new Map<string, Buffer>();

/** The map tile "zoom/x/y.png". */
export function findTile(name: string) {
  const [zoom, x, y] = /^(\d\d?)\/(\d{1,7})\/(\d{1,7})\.png$/.exec(name)?.slice(1) ?? [];
  // A name that doesn't match leaves zoom undefined, while "0" is a non-empty string and passes.
  if (!zoom || Number(zoom) > 20) return undefined;
  if (drawn.size > 2000) drawn.clear();
  if (!drawn.has(name)) drawn.set(name, draw(Number(zoom), Number(x), Number(y)));
  return drawn.get(name);
}
