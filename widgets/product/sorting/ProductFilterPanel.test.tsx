/*
 * Drives the filter panel as a person would, inside a small parent that feeds each reported filter
 * back. It runs once for source 1 and once for source 3, where the start number can be typed too.
 */
import { render } from '@testing-library/react-native';
import { useState } from 'react';

import { press, type } from '@/tests/person';
import { noFilter, type ProductFilter } from './productFilter';
import { ProductFilterPanel } from './ProductFilterPanel';

const brandList = ['山野', '江南'].map((brandName, at) => ({ id: `b${at}`, brandName }));
const serviceList = ['七天退换', '正品保障'].map((serviceGuaranteeName, at) => ({
  id: `s${at}`,
  serviceGuaranteeName,
}));

test.each([
  [1, {}, {}],
  [3, { 请输入起批数量: '12' }, { num: '12' }],
] as const)(
  'marks and numbers of filter %i go together, and 取消 leaves the start number alone',
  async (source, numbers, start) => {
    const heard = jest.fn<void, [ProductFilter]>();
    // The panel keeps no choices of its own, so without this state a second tap on 山野 would still
    // see an empty brand list and add it again.
    function Drawer() {
      const [filter, setFilter] = useState(noFilter);
      const onChange = (next: ProductFilter) => {
        heard(next);
        setFilter(next);
      };
      const lists = { brandList, serviceList };
      return (
        <ProductFilterPanel {...{ source, filter, onChange, ...lists }} onSlose={() => undefined} />
      );
    }
    render(<Drawer />);
    // 山野 is tapped twice and drops out again, which leaves b1 of the brands and s1 of the
    // guarantees.
    for (const chip of ['山野', '江南', '正品保障', '山野']) await press(chip);
    for (const [field, typed] of Object.entries({ ...numbers, 最低价格: '5', 最高价格: '80' })) {
      await type(field, typed);
    }
    await press('确定');
    expect(heard).toHaveBeenLastCalledWith({
      ...{ ...noFilter, ...start, textMin: '5', textMax: '80' },
      ...{ productBrandList: ['b1'], serviceGuaranteeList: ['s1'] },
    });
    // For source 3 the number '12' survives, while prices and marks go back to empty.
    await press('取消');
    expect(heard).toHaveBeenLastCalledWith({ ...noFilter, ...start });
  },
);
