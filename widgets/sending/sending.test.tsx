/*
 * Tests the goods panel and the address card the way a person uses them: by pressing, typing and
 * looking at what is shown. The panel is judged by what it hands to `onClick`, the card by its
 * visible texts.
 */
import { act, render, screen } from '@testing-library/react-native';

import { press, type } from '@/tests/person';
import * as picking from '@/widgets/kit/pictures/pickPictures';
import { GoodsInfoPanel } from './GoodsInfoPanel';
import { SenderReceiverCard } from './SenderReceiverCard';

/**
 * Frozen, so that a component writing into the caller's items would fail here.
 */
const datas = ['文件', '数码', '食品'].map((codeValue, at) =>
  Object.freeze({ id: `t${at}`, codeValue }),
);
const chosenChips = () => screen.queryAllByRole('radio', { checked: true });

// The minus does nothing at weight 1, so one plus gives 2. Of the 22 characters typed 20 remain,
// which is ten times "易碎".
test('the goods panel goes on from what was saved, and hands back all that was changed', async () => {
  const onClick = jest.fn();
  let pick: (pictures: string[]) => void;
  const img = 'data:image/png;base64,AA';
  // The promise stays open until the test calls `pick`, so the picture arrives after the press has
  // ended.
  jest.spyOn(picking, 'pickPictures').mockReturnValue(new Promise((resolve) => (pick = resolve)));
  render(<GoodsInfoPanel datas={datas} saved={{ itemType: '食品', id: 't2' }} onClick={onClick} />);
  expect(chosenChips()).toEqual([screen.getByRole('radio', { name: '食品' })]);

  await press('数码');
  // A second tap on the chosen chip must not clear it.
  await press('数码');
  expect(chosenChips()).toEqual([screen.getByRole('radio', { name: '数码' })]);
  await press('减少重量');
  await press('增加重量');
  await press('上传照片');
  await act(async () => pick([img]));
  await type(/给服务站捎句话/, '易碎'.repeat(11));
  await screen.findByText('20/20');
  await press('保存');
  const remark = '易碎'.repeat(10);
  expect(onClick).toHaveBeenCalledWith({
    itemType: '数码',
    id: 't1',
    index: 1,
    num: 2,
    img,
    remark,
  });
});

// From 24 the first step gives 25. The second is refused in the errand form and gives 26 in the
// parcel forms.
test.each([
  ['er', 25],
  ['ex', 26],
  ['ex_s', 26],
] as const)('two steps up from 24 kg in the form %s are %i', async (source, num) => {
  const onClick = jest.fn();
  const saved = { img: 'data:image/png;base64,AA', remark: '轻放' };
  const panel = { source, datas, saved: { ...saved, num: 24 }, onClick };
  render(<GoodsInfoPanel {...panel} />);
  await press('增加重量');
  await press('增加重量');
  await press('保存');
  // The panel also hands over `id` and `index` as undefined, which this matcher treats like
  // missing fields.
  expect(onClick).toHaveBeenCalledWith({ ...saved, itemType: '', num });
});

test('only the card of a parcel shows the contact and the region', async () => {
  const item = {
    contactUser: '林小雨',
    contactPhone: '13800000001',
    cityName: '杭州市',
    detailAddress: '文一路1号',
  };
  const onClick2 = jest.fn();
  // With a sender given, the prompt stands only in the receiver's half, so the press below can
  // only reach that one.
  render(<SenderReceiverCard item={item} onClick2={onClick2} />);
  expect(screen.getByText('文一路1号')).toBeVisible();
  expect(screen.queryByText(/林小雨/)).toBeNull();
  await press('请从地址簿选择或新增信息');
  expect(onClick2).toHaveBeenCalledTimes(1);

  screen.rerender(<SenderReceiverCard source="ex" item={item} />);
  expect(screen.getByText(/林小雨\s+13800000001/)).toBeVisible();
  expect(screen.getByText('杭州市文一路1号')).toBeVisible();
});
