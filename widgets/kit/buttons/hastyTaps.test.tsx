/*
 * Tests that a finger tapping on doesn't press a button that has only just come under it. Each
 * entry of `ways` sets a scene and hands back the change that brings the button 确定 into reach; one
 * test runs through them all, tapping before the change, soon after it and once more later. The
 * buttons under test share the mock `acted`, so its count tells whether a press got through. Two
 * more tests deal with double taps and with a touch whose end was never reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { AppFrame } from '@/app/AppFrame';
import { Text } from '@/core/look/Text';
import { pass } from '@/tests/person';
import { BaseDialog, type DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { createPagedList } from '@/widgets/kit/lists/paging';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { DropDownMaskView } from '@/widgets/kit/overlays/DropDownMaskView';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { SideDrawerView } from '@/widgets/kit/overlays/SideDrawerView';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { FootButton } from './FootButton';
import { PillButton } from './PillButton';

const acted = jest.fn();
const pill = (label: string) => <PillButton onPress={acted}>{label}</PillButton>;
const foot = (label: string) => <FootButton onPress={acted}>{label}</FootButton>;
const ignore = () => undefined;

/**
 * Started before it is handed out, so the rows are there when the list is first drawn. Each row is
 * its own key, so the texts must differ.
 */
async function listOf(...all: string[]) {
  const list = createPagedList(() => ({
    load: async () => ({ state: 200, message: '', data: { rows: all } }),
    rows: (data: { rows: string[] }) => data.rows,
    keyOf: (row: string) => row,
  }));
  await list.start();
  return list;
}

/** A finger in one place presses what it touches there, unless the frame keeps the touch from it. */
function tap(label: string) {
  const nativeEvent = { timestamp: performance.now(), pageX: 100, pageY: 100 };
  const thing = screen.queryByText(label);
  // If no text matches, the touch falls on the root: the frame learns of it, but nothing is
  // pressed.
  const frame = thing ?? screen.root;
  const stopPropagation = jest.fn();
  const event = { nativeEvent, stopPropagation };
  // Claimed, the touch couldn't scroll.
  expect(fireEvent(frame, 'startShouldSetResponderCapture', event)).toBe(false);
  // `fireEvent.press` would go straight to the handler, so the frame's veto, a call of
  // `stopPropagation`, has to be heeded here by hand.
  if (thing && !stopPropagation.mock.calls.length) fireEvent.press(thing);
  fireEvent(frame, 'touchEnd');
}

async function show(first: React.ReactElement) {
  // Being the wrapper, the frame stays around whatever `rerender` draws later. The second that
  // passes makes the first scene old enough to take presses.
  render(first, { wrapper: AppFrame });
  await pass(1000);
}

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
// A reset also drops the slow answer that the double tap test gives the mock, which clearing the
// calls alone would leave.
beforeEach(() => acted.mockReset());

/**
 * The scene and the change are kept apart so that the test can put a tap between them. The keys
 * complete the names of the tests.
 */
const ways: Record<string, () => Promise<() => unknown>> = {
  async 'is drawn'() {
    await show(<></>);
    return () => screen.rerender(pill('确定'));
  },
  // The button stays mounted here; only its label, and with it what a press means, is new.
  async 'gets another label'() {
    await show(foot('取货'));
    return () => screen.rerender(foot('确定'));
  },
  async 'comes with a dialog'() {
    await show(<></>);
    return () =>
      screen.rerender(<ConfirmDialog content="付款？" action={acted} onClose={ignore} />);
  },
  async 'rises with a menu'() {
    await show(<></>);
    const actions = [{ icon: 'shanchu1', label: '确定', press: acted }] as const;
    return () => screen.rerender(<ActionMenu actions={actions} onClose={ignore} />);
  },
  async 'drops from a filter bar'() {
    await show(<></>);
    return () =>
      screen.rerender(
        <DropDownMaskView shown closeMask={ignore}>
          <Text onPress={acted}>确定</Text>
        </DropDownMaskView>,
      );
  },
  async 'slides in with a drawer'() {
    await show(<></>);
    return () =>
      screen.rerender(
        <SideDrawerView shown hide={ignore}>
          <Text onPress={acted}>确定</Text>
        </SideDrawerView>,
      );
  },
  async 'slides in with a menu'() {
    const drawer = createRef<DrawerHandle>();
    await show(
      <PopRightView ref={drawer} bare>
        <Text onPress={acted}>确定</Text>
      </PopRightView>,
    );
    return () => act(() => drawer.current!.show());
  },
  async 'orders from the left of a price range'() {
    await show(<></>);
    return () => screen.rerender(<CommonDialog isInput leftBtnText="确定" cancelBtn={acted} />);
  },
  // The button has been drawn from the start; what changes is that nothing covers it any more.
  async 'lay under a sheet'() {
    const page = (open: boolean) => (
      <>
        {foot('确定')}
        {open && <BottomSheet onClose={ignore}>{null}</BottomSheet>}
      </>
    );
    await show(page(true));
    return () => screen.rerender(page(false));
  },
  async 'lay under a picker'() {
    const picker = createRef<DialogHandle>();
    await show(
      <>
        {foot('确定')}
        <BaseDialog ref={picker}>{null}</BaseDialog>
      </>,
    );
    // `void` keeps the result of `show` from `act`, which would otherwise have to be awaited if it
    // were a promise.
    act(() => void picker.current!.show());
    await pass(1000);
    return () => act(() => void picker.current!.dismiss());
  },
  async 'lay under one that went'() {
    const card = (asks: boolean) => (
      <>
        <Text onPress={acted}>确定</Text>
        {asks && <PillButton onPress={ignore}>代租</PillButton>}
      </>
    );
    await show(card(true));
    // The change includes a tap of its own, on the pill that then goes away; the text below it was
    // there all along.
    return () => {
      tap('代租');
      screen.rerender(card(false));
    };
  },
  async 'moves up with its row'() {
    const list = await listOf('送达', '确定');
    await show(<PagedList list={list}>{pill}</PagedList>);
    // Dropping the first row moves the second into its place, though its own content is unchanged.
    return () => act(() => list.drop((row) => row === '送达'));
  },
  async 'moves up with its photo'() {
    const tiles = (...pictures: string[]) => (
      <PhotoTiles
        pictures={pictures}
        most={3}
        over={() => <Text>确定</Text>}
        onAdd={ignore}
        onPress={acted}
        onDelete={ignore}
      />
    );
    await show(tiles('1.png', '2.png'));
    return () => screen.rerender(tiles('2.png'));
  },
  async 'moves up behind a pinned bar'() {
    const scroller = createRef<PagedListHandle>();
    await show(
      <PagedList
        ref={scroller}
        list={await listOf('确定')}
        header={<Text>轮播图</Text>}
        pinned={<Text>销量</Text>}
      >
        {(row) => <Text onPress={acted}>{row}</Text>}
      </PagedList>,
    );
    // Nothing is really laid out in a test, so the sizes are reported by hand: a header 100 high
    // in a content of 900, for `pin` to work with.
    const layout = { height: 100 };
    fireEvent(screen.getByText('轮播图'), 'layout', { nativeEvent: { layout } });
    fireEvent(screen.getByText('确定'), 'contentSizeChange', 375, 900);
    return () => act(() => void scroller.current!.pin());
  },
};

// The tap 150 ms after the change must be ignored, and the one at 550 ms must count. The second
// half matters as much as the first: a button that stayed deaf would pass without it.
test.each(Object.keys(ways))('a finger that taps on misses a button that %s', async (way) => {
  const appear = await ways[way]!();
  tap('');
  await appear();
  await pass(150);
  tap('确定');
  expect(acted).not.toHaveBeenCalled();
  await pass(400);
  // The async `act` lets whatever the press sets off settle before the calls are counted.
  await act(async () => tap('确定'));
  expect(acted).toHaveBeenCalledTimes(1);
});

test('a double tap is one press, and while its answer is awaited there is no other', async () => {
  acted.mockImplementation(() => new Promise((answer) => setTimeout(answer, 1000)));
  await show(pill('付款'));
  const pressed = [];
  // The waits add up to taps at 0, 150, 550, 1550, 1700 and 2100 ms. The first is answered at
  // 1000, so the next two are ignored; the one at 1550 counts and is answered at 2550, after the
  // last two.
  for (const wait of [0, 150, 400, 1000, 150, 400]) {
    await pass(wait);
    tap('付款');
    pressed.push(acted.mock.calls.length);
  }
  expect(pressed).toEqual([1, 1, 1, 2, 2, 2]);
  // A dialog that came and went is an answer too.
  screen.rerender(<BottomSheet onClose={ignore}>{null}</BottomSheet>);
  // By the same count the next tap comes at 2500 ms, before the second answer is due, so it can't
  // be that answer which lets it through.
  screen.rerender(pill('付款'));
  await pass(400);
  tap('付款');
  expect(acted).toHaveBeenCalledTimes(3);
});

test('a screen reader presses what came after a finger whose lifting was never told', async () => {
  await show(<></>);
  const nativeEvent = { timestamp: performance.now(), pageX: 100, pageY: 100 };
  // No `touchEnd` follows, so as far as the frame has been told, the finger is still down.
  fireEvent(screen.root, 'startShouldSetResponderCapture', { nativeEvent });
  screen.rerender(pill('付款'));
  await pass(4000);
  // Pressed without a touch before it, as a screen reader does.
  fireEvent.press(screen.getByText('付款'));
  expect(acted).toHaveBeenCalledTimes(1);
});
