import { useRef } from 'react';
import { Keyboard } from 'react-native';

import type { HouseOption } from '@/api/renting/houses';
import { HttpClient } from '@/core/net/HttpClient';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { TitledPickerRow } from '@/widgets/kit/forms/TitledPickerRow';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import { layoutOf } from '../house/houseFacts';
import type { Terms } from './termsRules';

// Each hook gives a row for the form, and its picker, which must lie over the whole screen.

function show(picker: DialogHandle | null) {
  Keyboard.dismiss();
  void picker?.show();
}

const wheel = (first: number, last: number, unit: string) =>
  Array.from({ length: last - first + 1 }, (_, step) => `${first + step}${unit}`);

/** A wheel that was left alone reports nothing, and stands where it stood. */
const numberOn = (entry: string, before: number) => (entry ? parseInt(entry, 10) : before);

type Change = (fields: Partial<Terms>) => void;

export function useLayoutPicker(layout: Terms['layout'], change: Change) {
  const ref = useRef<DialogHandle>(null);
  const at = layout ?? { roomNum: 3, parlaurNum: 2, bathroomNum: 1 };
  return {
    row: (
      <TitledPickerRow
        textTitle="户型"
        rightText={layout ? layoutOf(layout) : '请选择房型'}
        onClick={() => show(ref.current)}
      />
    ),
    picker: (
      <CustomPicker
        ref={ref}
        titleText="户型"
        list={wheel(0, 4, '室')}
        list1={wheel(0, 4, '厅')}
        list2={wheel(0, 4, '卫')}
        selectedIndex1={at.roomNum}
        selectedIndex2={at.parlaurNum}
        selectedIndex3={at.bathroomNum}
        onPickerConfirm={(rooms, halls, baths) =>
          change({
            layout: {
              roomNum: numberOn(rooms, at.roomNum),
              parlaurNum: numberOn(halls, at.parlaurNum),
              bathroomNum: numberOn(baths, at.bathroomNum),
            },
          })
        }
      />
    ),
  };
}

const storeys = wheel(1, 50, '楼');

export function useFloorPicker(floors: Terms['floors'], change: Change) {
  const ref = useRef<DialogHandle>(null);
  const at = floors ?? { houseFloor: 2, totalFloor: 12 };
  return {
    row: (
      <TitledPickerRow
        textTitle="楼层"
        rightText={floors ? `${floors.houseFloor}/${floors.totalFloor}` : '请选择房屋楼层'}
        onClick={() => show(ref.current)}
      />
    ),
    picker: (
      <CustomPicker
        ref={ref}
        titleText="楼层"
        itemTitleLeft="所在楼层"
        itemTitleRight="总楼层"
        list={storeys}
        list1={storeys}
        selectedIndex1={at.houseFloor - 1}
        selectedIndex2={at.totalFloor - 1}
        onPickerConfirm={(floor, total) =>
          change({
            floors: {
              houseFloor: numberOn(floor, at.houseFloor),
              totalFloor: numberOn(total, at.totalFloor),
            },
          })
        }
      />
    ),
  };
}

const optionLists = {
  decoration: ['houseCommon/getHouseDecorationType', '装修', '装修程度', '请选择装修程度'],
  payType: ['houseCommon/getHousePayType', '付款', '付款', '请选择付款方式'],
  term: ['houseCommon/getHouseRentType', '租期', '租期', '请选择租期'],
} as const;

export function useOptionPicker(field: keyof typeof optionLists, terms: Terms, change: Change) {
  const [path, rowTitle, pickerTitle, prompt] = optionLists[field];
  const ref = useRef<DialogHandle>(null);
  const options = useLoaded(() => HttpClient.get(path, {}));
  const list: readonly HouseOption[] = options.data ?? [];
  const chosen = terms[field];
  const found = list.findIndex(({ id }) => id === chosen?.id);
  const at = found >= 0 ? found : Math.min(1, list.length - 1);
  const press = () => {
    if (list.length) show(ref.current);
    else if (options.state === 'failed') void options.reload();
  };
  return {
    row: (
      <TitledPickerRow
        textTitle={rowTitle}
        rightText={chosen?.typeName ?? prompt}
        iconName={list.length ? '' : 'icon_shuaxin'}
        onClick={press}
      />
    ),
    picker: (
      <CustomPicker
        ref={ref}
        titleText={pickerTitle}
        list={list}
        selectedIndex1={at}
        onPickerConfirm={(turnedTo) => change({ [field]: turnedTo || list[at] })}
      />
    ),
  };
}
