/*
 * Runs the region dialog against a simulated server and follows whole choices from the first list
 * to the callback. Each opening gets a fresh town with its own `fetch`, and a test can plan a
 * late, refused or lost reply for one path. Taps go to list rows by their button role, while the
 * steps above the list are found by their text.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { townFetch } from '@/sandbox/server/townFetch';
import { createTown } from '@/sandbox/town';
import { OverlayHost } from '@/widgets/kit/overlays/Overlay';
import { RegionPickerDialog } from './RegionPickerDialog';
import { noRegion, type RegionSelection } from './regions';

const open = (data?: RegionSelection) => {
  const town = createTown();
  global.fetch = townFetch(town);
  const chosen = jest.fn<void, [RegionSelection]>();
  const closed = jest.fn();
  const dialog = render(
    <>
      <RegionPickerDialog data={data} ClickExit={closed} callBack={chosen} />
      <OverlayHost />
    </>,
  );
  return { town, chosen, closed, dialog };
};

/**
 * Waits for each name to appear, since the next list comes only with a reply.
 */
const choose = async (...names: string[]) => {
  for (const name of names) fireEvent.press(await screen.findByRole('button', { name }));
};

/**
 * Ends at the city, so the dialog opens with the city's areas.
 */
const hangzhou = {
  ...noRegion,
  province: '浙江省',
  provinceId: '330000',
  city: '杭州市',
  cityId: '330100',
  site: '浙江省杭州市',
};

test('it goes down to the town, and takes a saved choice up where it ended', async () => {
  const { chosen, dialog } = open();
  await choose('浙江省', '杭州市', '西湖区', '北山街道');
  const saved = chosen.mock.calls[0]![0];
  expect(saved).toMatchObject({ townId: '330106002', site: '浙江省杭州市西湖区北山街道' });
  dialog.unmount();
  open(saved);
  expect(await screen.findByRole('button', { name: '北山街道', selected: true })).toBeTruthy();
});

test('a place without towns is complete at its area', async () => {
  const { chosen } = open();
  // This place is picked from the provinces but recorded as a city, with an empty province. Its
  // area has no towns, so the choice ends there with `isTown` false.
  await choose('香港特别行政区', '湾仔区');
  await waitFor(() =>
    expect(chosen).toHaveBeenCalledWith(
      expect.objectContaining({ province: '', city: '香港特别行政区', townId: '', isTown: false }),
    ),
  );
});

test('a step back offers its list again, and forgets what lay below', async () => {
  const { chosen } = open(hangzhou);
  await screen.findByText('上城区');
  // The areas are listed now, so this text is the city's step. After the tap the cities return,
  // with the old one still marked.
  fireEvent.press(screen.getByText('杭州市'));
  expect(await screen.findByRole('button', { name: '杭州市', selected: true })).toBeTruthy();
  await choose('宁波市', '海曙区', '南门街道');
  expect(chosen.mock.calls[0]![0]).toMatchObject({ site: '浙江省宁波市海曙区南门街道' });

  screen.unmount();
  open();
  await choose('上海市');
  await screen.findByText('黄浦区');
  fireEvent.press(screen.getByText('上海市'));
  // A municipality stands among the provinces.
  expect(await screen.findByText('浙江省')).toBeTruthy();
});

test('the reply to an earlier tap is dropped', async () => {
  const { town } = open(hangzhou);
  await screen.findByText('上城区');
  // The delay meets the first request, for 上城区; the one for 西湖区 is answered before it. The wait of
  // 100 ms below outlasts the late reply, which must not replace the newer list.
  town.planned.push({ path: 'area/getTownSimpleInfo', delay: 50 });
  await choose('上城区', '西湖区');
  await screen.findByText('北山街道');
  await act(async () => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.getByText('北山街道')).toBeTruthy();
  expect(screen.queryByText('上城区')).toBeNull();
});

test('a refused list leaves everything as it was; without a first one it closes', async () => {
  const { town, dialog } = open(hangzhou);
  // The towns are refused, so the area is not taken over and its step still asks for one.
  town.planned.push({ path: 'area/getTownSimpleInfo', state: 500 });
  await choose('西湖区');
  await act(async () => {});
  expect(screen.getByText('请选择区')).toBeTruthy();
  dialog.unmount();
  const again = open();
  // Without provinces there is nothing to choose from, so the dialog asks to be closed.
  again.town.planned.push({ path: 'area/provinceSimpleInfo', drop: true });
  await waitFor(() => expect(again.closed).toHaveBeenCalled());
});
