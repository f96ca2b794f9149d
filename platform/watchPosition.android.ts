export { watchPosition } from './androidLocation';
