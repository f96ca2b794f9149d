/** "1:00点" to "24:00点", by half hours. */
export const startLabels = Array.from(
  { length: 47 },
  (_, index) => `${1 + Math.floor(index / 2)}:${index % 2 ? '30' : '00'}点`,
);
export const endLabels = [...startLabels].reverse();

const placeIn = (labels: string[], time = '') => {
  const place = labels.indexOf(`${time.trim().replace(/^0+(?=\d)/, '')}点`);
  return place < 0 ? 12 : place;
};

/** Where the two wheels stand for "08:30-21:30"; at 7:00 and 18:00 for what they don't offer. */
export function wheelsOf(businessHours: string | undefined) {
  const [start, end] = (businessHours ?? '').split('-');
  return { start: placeIn(startLabels, start), end: placeIn(endLabels, end) };
}

/** The hours to save; a wheel that was left alone answers an empty text. */
export function chosenHours(businessHours: string | undefined, start: string, end: string) {
  const wheels = wheelsOf(businessHours);
  return {
    businessStarHours: (start || startLabels[wheels.start]!).replace('点', ''),
    businessEndHours: (end || endLabels[wheels.end]!).replace('点', ''),
  };
}
