/*
 * Tests the navigator's rules on made-up routes: where opening leads back to, when a late reply
 * may still open a screen, how screens are closed or held back, and how far an error spreads. The
 * route table is mocked so that its screens draw `Probe`, alone or as the tabs of a frame, and the
 * parameters decide how each one behaves. Steps go through `run`, which lets navigation settle
 * before `stack` reads what lies above the first route.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Text } from '@/core/look/Text';
import { backPast, closeScreen, navigationRef, openByName } from '@/core/navigation';
import { useHeaderActions } from '@/core/navigation/headerActions';
import { NavigationService } from '@/core/navigation/NavigationService';
import type { AnyScreenProps } from '@/core/navigation/screen';
import { useHoldBack } from '@/core/navigation/useHoldBack';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { useReopened } from '@/core/navigation/useReopened';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { AppFrame } from './AppFrame';
import Navigator from './Navigator';
import { TabFrame } from './TabFrame';

type Params = {
  id?: string;
  note?: string;
  overlay?: boolean;
  /**
   * Where the error is thrown: in the screen's body, in the header's title or in an overlay.
   */
  fails?: 'screen' | 'header' | 'sheet';
  left?: () => void;
  reopened?: () => void;
  pressed?: () => void;
  ask?: () => void;
};

/**
 * Throws while drawing, the kind of error that a React error boundary catches; one thrown in a
 * press handler would pass it by.
 */
function Broken(): never {
  throw new Error('broken');
}

/** The way on of whoever pressed an `Asking` last, for a reply that the test lets come when it likes. */
let asker: Nav;
/**
 * Kept outside the components, so a test can still use it after the screen that asked has gone.
 */
const remember = (nav: Nav) => void (asker = nav);

function Asking({ label }: { label: string }) {
  // Taken where the label is drawn, so a label in a sheet asks from inside the overlay.
  const nav = useNav();
  return <Text onPress={() => remember(nav)}>{label}</Text>;
}

/** Shows what it was first opened with, as a screen that has loaded its data does. */
function Probe({ params, back }: AnyScreenProps) {
  const { id = '', note = '', overlay, fails, left, reopened, pressed, ask } = params as Params;
  // State keeps the first parameters, so new text can only come from a screen that was started
  // anew, not from one that was merely handed new parameters.
  const [shown] = useState(`shows ${id}${note}`);
  const [sheet, setSheet] = useState(fails === 'sheet');
  useLeave(left);
  useReopened(() => reopened?.());
  // The names match those in the mocked header below. Where `pressed` is missing, the arrow goes
  // back as usual, which many tests here rely on.
  useHeaderActions({ switch: pressed, switchLeft: pressed });
  // Holds back only when the test gives `ask`. The function it returns leaves without asking.
  const leave = useHoldBack(ask !== undefined, () => ask?.());
  return (
    <>
      <Text>{shown}</Text>
      <Text onPress={back}>back</Text>
      <Text onPress={leave}>leave anyway</Text>
      <Asking label="ask" />
      {overlay && (
        <Overlay>
          <Asking label="ask in a sheet" />
        </Overlay>
      )}
      {fails === 'screen' && <Broken />}
      {sheet && (
        <Overlay onBack={() => setSheet(false)}>
          <Broken />
        </Overlay>
      )}
    </>
  );
}

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside variables only if
 * their names begin with `mock`. The factory below also wraps them in functions, so they are read
 * when a screen loads and not before they are set.
 */
const mockProbe = async () => ({ default: Probe });
const tabs = ['one', 'two'].map((name) => ({
  name,
  label: name,
  icon: () => null,
  screen: mockProbe,
}));
const mockFrame = async () => ({
  default: () => <TabFrame tabs={tabs} tint="red" restingTint="grey" />,
});

jest.mock('./MainTabs', () => ({}));
jest.mock('./routes/all', () => {
  // The header's builders are the real ones; only the routes that use them are invented.
  const { bar, text } = jest.requireActual('./routes/headers');
  const screen = () => mockProbe();
  const header = bar(
    ({ fails }: Params) => {
      if (fails === 'header') throw new Error('broken');
      return 'title';
    },
    'flat',
    { left: 'switchLeft', right: text('完成', 'switch') },
  );
  // `Order` is told apart by its `id`, so A and B can lie on each other. `List` names no identity,
  // so opening it again goes back to the one that is there.
  return {
    routes: {
      CommonErrorPage: { screen },
      LoginPage: { screen },
      List: { screen, header },
      Order: { screen, header, identity: ['id'] },
      Frame: { screen: () => mockFrame() },
    },
  };
});

const run = (step: () => unknown) => act(async () => void step());
const open = (name: string, params?: Params) => run(() => openByName(name, params));
const press = (text: string) => run(() => fireEvent.press(screen.getByText(text)));
const arrow = () => run(() => fireEvent.press(screen.getByLabelText('返回')));
/**
 * Leaves out the first route, which lies beneath in every test. With a list and order A opened,
 * `stack` gives `List` and `OrderA`.
 */
const above = () => navigationRef.getRootState()!.routes.slice(1);
const stack = () => above().map(({ name, params }) => name + ((params as Params)?.id ?? ''));
const keyAt = (place: number) => above()[place]!.key;

beforeEach(async () => {
  render(
    <AppFrame>
      <Navigator initialRouteName="CommonErrorPage" />
    </AppFrame>,
  );
  // Lets the first screen's loader answer before the test begins.
  await run(() => undefined);
});

test('opening returns to the screen of the same thing alone, and nobody counts as having left', async () => {
  const [left, reopened] = [jest.fn(), jest.fn()];
  await open('Order', { id: 'A' });
  const first = keyAt(0);
  await open('Order', { id: 'B', left });
  expect(stack()).toEqual(['OrderA', 'OrderB']);

  // A lies beneath B, so B is dropped. The app took the user elsewhere, which doesn't count as B
  // being left.
  await open('Order', { id: 'A', reopened, left });
  expect(above().map(({ key }) => key)).toEqual([first]);
  expect(left).not.toHaveBeenCalled();
  // Now A is already in front: it stays and is told that it was opened again.
  await open('Order', { id: 'A', reopened, left });
  expect(reopened).toHaveBeenCalled();
  // The way back does count, and calls the `left` that A was handed last.
  await arrow();
  expect(left).toHaveBeenCalledTimes(1);
});

test('a living screen that is handed other parameters starts anew', async () => {
  await open('List', { note: 'old' });
  await open('Order', { id: 'A' });
  await open('List', { note: 'new' });
  // The order above the list is gone too, and the list shows its new parameters.
  expect(stack()).toEqual(['List']);
  expect(screen.getByText('shows new')).toBeTruthy();
});

test('the route in front is not laid again, nor one that nobody knows', async () => {
  await run(() => NavigationService.askForLogin());
  await run(() => NavigationService.askForLogin());
  await run(() => NavigationService.navigate('LoginPage'));
  // An unknown name is passed over without an error.
  await open('NoSuchPage');
  expect(stack()).toEqual(['LoginPage']);
});

describe('a reply opens a screen only while its asker is in front', () => {
  // What the user does between asking and the reply.
  const ways = {
    stays: async () => undefined,
    leaves: arrow,
    'goes on': () => open('Order', { id: 'B' }),
    'goes on and returns': async () => {
      await open('Order', { id: 'B' });
      await arrow();
    },
    'turns to another tab': () => press('two'),
    'turns away and back': async () => {
      await press('two');
      await press('one');
    },
  };
  // Each row names the route, the label pressed, what the user does and the stack once the reply
  // has tried to open order A. Coming back puts the asker in front again, so its reply counts once
  // more. In the frame a tab that is turned away from is not in front, though its route still is.
  test.each([
    ['List', 'ask', 'stays', ['List', 'OrderA']],
    ['List', 'ask', 'leaves', []],
    ['List', 'ask', 'goes on', ['List', 'OrderB']],
    ['List', 'ask', 'goes on and returns', ['List', 'OrderA']],
    ['List', 'ask in a sheet', 'stays', ['List', 'OrderA']],
    ['List', 'ask in a sheet', 'goes on', ['List', 'OrderB']],
    ['Frame', 'ask', 'goes on', ['Frame', 'OrderB']],
    ['Frame', 'ask', 'turns to another tab', ['Frame']],
    ['Frame', 'ask', 'turns away and back', ['Frame', 'OrderA']],
  ] as const)('%s: %s, and the user %s', async (route, button, way, expected) => {
    await open(route, { overlay: true });
    await press(button);
    await ways[way]();
    await run(() => asker.openByName('Order', { id: 'A' }));
    expect(stack()).toEqual(expected);
  });

  test.each([closeScreen, backPast])('or has just closed itself by %p', async (close) => {
    await open('List');
    await press('ask');
    // Closing and opening happen in one step, as when a form closes itself and goes on. That one
    // opening still counts; the later one for B comes to nothing.
    await run(() => [close(keyAt(0)), asker.openByName('Order', { id: 'A' })]);
    await run(() => asker.openByName('Order', { id: 'B' }));
    expect(stack()).toEqual(['OrderA']);
  });
});

test('leaving one screen may close those beneath it, and each tells of it once', async () => {
  const told: string[] = [];
  // The key is looked up only when the screen is left. C stands at place 3 and closes B at 2,
  // whose own leaving closes A at 1, so a single step back takes all three.
  const leaves = (id: string, closes?: number) => () => {
    told.push(id);
    if (closes !== undefined) closeScreen(keyAt(closes));
  };
  await open('List');
  await open('Order', { id: 'A', left: leaves('A') });
  await open('Order', { id: 'B', left: leaves('B', 1) });
  await open('Order', { id: 'C', left: leaves('C', 2) });
  await run(() => navigationRef.goBack());
  expect([stack(), told]).toEqual([['List'], ['C', 'B', 'A']]);
});

test('a key closes its screen from under others, or together with them', async () => {
  const left = jest.fn();
  for (const id of 'ABCD') await open('Order', { id, left });
  const gone = keyAt(1);
  // B goes from between A and C, and the screens above it stay.
  await run(() => closeScreen(gone));
  // The key no longer belongs to a screen, so neither call may take another one with it.
  await run(() => [closeScreen(gone), backPast(gone)]);
  expect(stack()).toEqual(['OrderA', 'OrderC', 'OrderD']);
  // Place 1 is now C, and going back past it takes D as well.
  await run(() => backPast(keyAt(1)));
  expect(stack()).toEqual(['OrderA']);
  // Three screens have gone by now, yet `left` was called only once.
  expect(left).toHaveBeenCalledTimes(1);
});

test('a screen holds back every way of leaving, but not the app turning elsewhere', async () => {
  const [ask, left] = [jest.fn(), jest.fn()];
  await open('List');
  await open('Order', { ask, left });
  // The header's arrow, the screen's own way back and the navigator's: each asks once and none
  // leaves.
  await arrow();
  await press('back');
  await run(() => navigationRef.goBack());
  expect([stack(), ask.mock.calls.length, left.mock.calls]).toEqual([['List', 'Order'], 3, []]);
  await press('leave anyway');
  expect([stack(), left.mock.calls.length]).toEqual([['List'], 1]);

  await open('Order', { ask, left });
  // The list lies beneath, so opening it drops the order unasked: `ask` stays at 3 calls and
  // `left` at 1.
  await open('List');
  expect([stack(), ask.mock.calls.length, left.mock.calls.length]).toEqual([['List'], 3, 1]);
});

test("the header's buttons do what their screen installed", async () => {
  const pressed = jest.fn();
  await open('List', { pressed });
  await press('完成');
  expect(pressed).toHaveBeenCalledTimes(1);
  // This header's arrow is tied to `switchLeft`, so it calls what the screen installed and the
  // list stays.
  await arrow();
  expect([stack(), pressed.mock.calls.length]).toEqual([['List'], 2]);
});

test("a tab's way back leaves the frame", async () => {
  await open('List');
  await open('Frame');
  // The button belongs to a tab's screen, but what goes is the route of the whole frame.
  await press('back');
  expect(stack()).toEqual(['List']);
});

// The second column is what must still be seen: the error text in place of a failed screen, but
// the screen's own text when only its header or sheet has failed.
test.each([
  ['screen', '系统未知异常，请稍后重试～'],
  ['header', 'shows A'],
  ['sheet', 'shows A'],
] as const)('an error in a %s costs no more than that', async (fails, stillThere) => {
  // React also reports caught errors to the console, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  await open('Order', { id: 'A', fails });
  expect(screen.getByText(stillThere)).toBeTruthy();
  // The way back has to work even where the header itself has failed.
  await arrow();
  expect(stack()).toEqual([]);
});

test('a screen that has failed offers the way back', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await open('Order', { fails: 'screen' });
  // Found by its text, so this is the button in the error view; the header's arrow is found by its
  // label.
  await press('返回');
  expect(stack()).toEqual([]);
});
