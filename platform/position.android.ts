export { findPosition } from './androidLocation';
