import { posix } from 'node:path';

import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Image, Linking } from 'react-native';

import { navigationRef, type RouteName } from '@/core/navigation';
import { isCallOf } from '@/sandbox/server/answer';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { OverlayHost } from '@/widgets/kit/overlays/Overlay';
import { expectReadable, textOf } from './readable';

type Name = string | RegExp;
type Element = ReturnType<typeof screen.getByText>;

/** Waits for the first way that finds any; of several, the last drawn lies in front. */
const find = (name: Name, ...ways: (() => Element[])[]) =>
  waitFor(() => {
    for (const way of ways) {
      const found = way().at(-1);
      if (found) return found;
    }
    throw new Error(`Nothing on the screen is called ${String(name)}`);
  });

/** What no other screen, and no open dialog, sheet or menu covers. */
function withinReach(elements: Element[]) {
  const overlay = screen
    .UNSAFE_queryByType(OverlayHost)
    ?.findAll(({ props }: Element) => props.leaving === false && props.covered === false)
    .at(-1);
  const front =
    overlay ?? screen.UNSAFE_root.findAll(({ type }: Element) => type === 'RNSScreen').at(-1);
  const isInFront = (element: Element | null): boolean =>
    !!element && (element === front || isInFront(element.parent));
  return front ? elements.filter(isInFront) : elements;
}

/** The button of that name, else what has that label or text. */
export const pressable = (name: Name) =>
  find(
    name,
    () => withinReach(screen.queryAllByRole('button', { name })),
    () => withinReach(screen.queryAllByLabelText(name)),
    () => withinReach(screen.queryAllByText(name)),
  );

/** Draws what an event has set going and needs no time; a slow reply isn't waited for. */
const settle = () => act(async () => {});

/** Presses the `pressable` of that name. */
export async function press(name: Name) {
  await pressable(name);
  // Nobody presses in the very moment in which something comes up.
  await settle();
  const found = await pressable(name);
  expectReadable();
  fireEvent.press(found);
  await settle();
}

/** The same, and waits for the promise that the handler returns, if any. */
export async function pressAndWait(name: Name) {
  const found = await pressable(name);
  await act(async () => fireEvent.press(found));
}

/** Taps the dimmed screen above the dialog of that title. */
export async function pressBackdrop(title: string) {
  let around = await find(title, () => screen.queryAllByLabelText(title));
  const backdrop = () =>
    around.findAll(({ props }: Element) => props.accessible === false && props.onPress).at(-1);
  while (!backdrop()) around = around.parent!;
  fireEvent.press(backdrop()!);
  await settle();
}

/** Types into the field of that placeholder or label. */
export async function type(field: Name, text: string) {
  const found = await find(
    field,
    () => withinReach(screen.queryAllByPlaceholderText(field)),
    () => withinReach(screen.queryAllByLabelText(field)),
  );
  fireEvent.changeText(found, text);
  await settle();
}

/** Turns a wheel to an entry that is in sight, and waits until it stands in the middle. */
export async function turnTo(entry: string) {
  const wheel = await find(entry, () =>
    screen.queryAllByRole('adjustable').filter((each) => within(each).queryByText(entry)),
  );
  await waitFor(() => {
    // While it turns it takes no press.
    if (wheel.props['aria-valuetext'] !== entry) fireEvent.press(within(wheel).getByText(entry));
    expect(wheel.props['aria-valuetext']).toBe(entry);
  });
}

/** Turns the wheels of the picker in front to a month such as "2026-05", and confirms it. */
export async function pickMonth(month: string) {
  for (const [part, unit] of ['年', '月'].entries()) {
    const wanted = Number(month.split('-')[part]);
    const entry = () =>
      screen
        .getAllByRole('adjustable')
        .map(({ props }) => String(props['aria-valuetext']))
        .find((each) => each.endsWith(unit))!;
    // Two entries on each side are in sight.
    for (let at; (at = parseInt(entry(), 10)) !== wanted;) {
      await turnTo(`${at + Math.max(-2, Math.min(2, wanted - at))}${unit}`);
    }
  }
  await press('确定');
  await gone(() => screen.queryAllByRole('adjustable')[0] ?? null);
}

/** Scrolls the list in which the text stands. */
export const scrollTo = (text: Name, y: number) =>
  act(async () =>
    fireEvent.scroll(screen.getAllByText(text)[0]!, {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 375, height: 1500 },
        layoutMeasurement: { width: 375, height: 600 },
      },
    }),
  );

/** Waits until the text is on the screen, once or more often. */
export const see = (text: Name) => find(text, () => screen.queryAllByText(text));

/** Turns to each tab, where its own entry must be, and none of the other tabs'. */
export async function tabsHold(entries: Record<string, string>) {
  for (const [tab, own] of Object.entries(entries)) {
    fireEvent.press(await screen.findByRole('tab', { name: tab }));
    await waitFor(() =>
      expect(Object.values(entries).filter((each) => screen.queryByText(each))).toEqual([own]),
    );
  }
}

/**
 * Waits until the text, or what the query finds, has left the screen. A failing `expect` would print
 * the whole element at every poll, which is slow enough to time a test out.
 */
export const gone = (what: Name | (() => object | null)) =>
  waitFor(() => {
    const found = typeof what === 'function' ? what() : screen.queryAllByText(what)[0];
    if (found) throw new Error(`Still on the screen: ${String(what)}`);
  });

/** Waits until no photo of a form is on its way any more. */
export const uploaded = () => gone(() => screen.queryByRole('imagebutton', { busy: true }));

/** Waits until the route is in front, and tells what it was opened with. */
export async function opened(name: RouteName) {
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
  return navigationRef.getCurrentRoute()?.params;
}

/** Presses each button, compares the route that it opens with all its parameters, and goes back. */
export async function leadsTo(roads: readonly (readonly [Name, RouteName, unknown?])[]) {
  for (const [button, route, expected] of roads) {
    await press(button);
    await waitFor(() => {
      const { name, params } = navigationRef.getCurrentRoute()!;
      expect([name, params]).toEqual([route, expected]);
    });
    await act(async () => navigationRef.goBack());
  }
}

// Short labels are spread by blanks.
const labelled = (label: string) => new RegExp(`^${[...label].join('\\s*')}：?$`);

function valueBeside(label: string) {
  let row = screen.queryAllByText(labelled(label)).at(-1);
  const caption = row && textOf(row);
  while (row && textOf(row) === caption) row = row.parent ?? undefined;
  return row && textOf(row).replace(caption!, '');
}

/** What stands beside a label. */
export async function beside(label: string) {
  await see(labelled(label));
  return valueBeside(label)!;
}

/** Waits until this stands beside each label. */
export const reads = (facts: Record<string, string>) =>
  waitFor(() =>
    expect(
      Object.fromEntries(Object.keys(facts).map((label) => [label, valueBeside(label)])),
    ).toEqual(facts),
  );

/** Each text below, from top to bottom. */
const written = (part: Element | string): string[] =>
  typeof part === 'string' || part.type === 'Text'
    ? [textOf(part)]
    : part.children.flatMap(written);

/** Waits until each of these can be read on, over however many texts it goes: "收货人姓名 王先生". */
export const says = (...sentences: string[]) =>
  waitFor(() => {
    const all = written(screen.UNSAFE_root).join(' ').replace(/\s+/g, ' ');
    const missing = sentences.filter((sentence) => !all.includes(sentence));
    if (missing.length) throw new Error(`Not on the screen: ${missing.join(', ')}\n${all}`);
  });

/** Waits until all pictures of these addresses are on the screen. */
export const shows = (...addresses: readonly string[]) =>
  waitFor(() => {
    const images = screen.UNSAFE_queryAllByType(Image);
    const drawn = JSON.stringify(images.map(({ props }) => props.source));
    const missing = addresses.filter((address) => !drawn.includes(posix.basename(address)));
    if (missing.length) throw new Error(`Not on the screen: ${missing.join(', ')}`);
  });

/** Waits for the text in a list, and tells all that its row says. */
export async function rowWith(text: Name) {
  let row = await see(text);
  while ((row.type as { name?: string }).name !== 'CellRenderer') row = row.parent!;
  return textOf(row);
}

/** Presses the button, and compares the number that the phone is to ring. */
export async function rings(button: Name | (() => Promise<void>), number: string) {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await (typeof button === 'function' ? button() : press(button));
  expect(openURL.mock.calls.at(-1)).toEqual([`tel:${number}`]);
}

/** A picked picture that a test can tell from the others. */
export const photoOf = (name: string) =>
  `data:image/png;base64,${Buffer.from(name).toString('base64')}`;

/** Lets time pass under Jest's fake timers. */
export const pass = (milliseconds: number) =>
  act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** The calls of an operation that the town has heard, oldest first. */
export const asked = (town: Town, path: string) =>
  town.heard.filter((call) => isCallOf(path, call.path));

/** Waits for a call of the operation, and tells the parameters of the latest. */
export const sent = (town: Town, path: string) =>
  waitFor(() => {
    const call = asked(town, path).at(-1);
    if (!call) throw new Error(`The town wasn't asked ${path}`);
    return call.params;
  });

/** Presses, and goes back before the operation's reply has come. Needs Jest's fake timers. */
export async function pressAndLeave(name: Name, town: Town, path: string) {
  planNext(town, { path, delay: 15_000 });
  await press(name);
  await waitFor(() => expect(town.planned).toHaveLength(0));
  await act(async () => navigationRef.goBack());
  await pass(16_000);
  expect(asked(town, path)).toMatchObject([{ state: 200 }]);
}

/** Presses while the operation is refused: the person is told that, and nothing else. */
export async function pressRefused(
  button: Name | (() => Promise<unknown>),
  town: Town,
  path: string,
) {
  const told = () => screen.queryAllByRole('alert').map(textOf);
  const message = `${path.split('/').at(-1)}不可用`;
  const before = told();
  planNext(town, { path, state: 400, message });
  await (typeof button === 'function' ? button() : press(button));
  await see(message);
  await settle();
  expect(told().filter((text) => !before.includes(text))).toEqual([message]);
}

/** Sends a form whose reply is lost, with the `look` for what it has done. */
export async function pressUnseen(name: Name, town: Town, path: string, look: string) {
  planNext(town, { path, lose: true });
  planNext(town, { path: look, drop: true });
  await press(name);
  await see(/^网络连接错误/);
}

/** The same where the `list` is read before, too; and sends it again. */
export async function pressAgain(name: Name, town: Town, path: string, list: string) {
  planNext(town, { path: list });
  await pressUnseen(name, town, path, list);
  await press(name);
}

/** Presses, and lets others act after the call that is planned for, before its reply is missed. */
export async function pressMeanwhile(
  name: Name,
  town: Town,
  planned: Parameters<typeof planNext>[1],
  others: () => unknown,
) {
  planNext(town, { delay: 300, ...planned });
  await press(name);
  await waitFor(() => expect(town.planned).toEqual([]));
  others();
}

/** Drags the knob of the slider in front to the right, beyond its end unless told. */
export function dragKnob(distance = 5000) {
  const knob = screen.getAllByTestId('slide-knob').at(-1)!;
  const finger = (time: number, from: number, to: number) => ({
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [
        {
          touchActive: true,
          ...{ startPageX: 0, previousPageX: from, currentPageX: to },
          ...{ startPageY: 0, previousPageY: 0, currentPageY: 0 },
          ...{ startTimeStamp: 1, previousTimeStamp: time - 1, currentTimeStamp: time },
        },
      ],
    },
  });
  fireEvent(knob, 'responderGrant', finger(1, 0, 0));
  fireEvent(knob, 'responderMove', finger(2, 0, distance));
  fireEvent(knob, 'responderRelease', finger(3, distance, distance));
}
