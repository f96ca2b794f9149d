import { watchFingers } from './watchFingers.web';

type Happening = [type: string, event?: object];

const finger = (clientY: number) => ({ touches: [{ clientX: 100, clientY }] });
const stroke = (to: number): Happening[] => [
  ['touchstart', finger(400)],
  ['touchmove', finger(to)],
  ['touchend'],
];

test.each<[string, Happening[], number]>([
  ['a finger pushes on', stroke(300), 1],
  ['the wheel turns on', [['wheel', { deltaY: 40 }]], 1],
  ['a tap trembles', stroke(397), 0],
  ['the wheel turns sideways', [['wheel', { deltaY: 0 }]], 0],
])('at the end of a list, where nothing scrolls any more: %s', (_, happenings, rests) => {
  jest.useFakeTimers();
  const listeners: Record<string, (event?: object) => void> = {};
  const element = {
    style: {},
    scrollTop: 900,
    addEventListener: (type: string, listener: () => void) => (listeners[type] = listener),
  };
  const rest = jest.fn();
  watchFingers(element as unknown as HTMLElement, { pull: jest.fn(), letGo: jest.fn(), rest });
  for (const [type, event] of happenings) listeners[type]?.(event);
  jest.advanceTimersByTime(500);
  jest.useRealTimers();
  expect(rest).toHaveBeenCalledTimes(rests);
});
