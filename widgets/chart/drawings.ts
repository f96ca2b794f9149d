// One chunk for both: as two, the SVG code that they share would move into the common script.
export { LineChart } from './LineChart';
export { RingChart } from './RingChart';
