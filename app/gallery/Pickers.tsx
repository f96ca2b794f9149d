/*
 * Shows a wrapped row of labels and opens the matching picker dialog when one is pressed. The
 * dialogs stay mounted beside the list, and a press reaches its dialog through a ref and calls
 * show(). A confirmed choice comes back through the picker's callback to tell, which writes it as
 * JSON into the state that the result text renders. The company choice is also kept as an index
 * and handed back to its picker; the other pickers get no choice back.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import { DatePicker, DatePicker2, MonthPicker } from '@/widgets/kit/pickers/DatePicker';
import { dateText } from '@/widgets/kit/pickers/datePickerRules';
import { AreaPicker } from '@/widgets/kit/pickers/region/AreaPicker';

const companies = ['顺丰速运', '圆通速递', '中通快递', '申通快递', '韵达快递', '邮政快递'];
/**
 * index + 1 turns the positions 0 to 98 into the labels 1层 to 99层. Position and label thus differ
 * by one: the preset indexes 5 and 17 of the floor picker stand at 6层 and 18层.
 */
const floors = Array.from({ length: 99 }, (_, index) => `${index + 1}层`);
const rooms = ['1', '2', '3', '4', '5'];
/**
 * Records instead of plain strings, which is why their picker is also given labelOf to get the
 * text out of a record.
 */
const sexes = [
  { id: 0, sex: '男' },
  { id: 1, sex: '女' },
];
/**
 * Three levels deep: a province has a city list, and a city has an area list of plain strings. 上海市
 * appears as a province and again as its own single city, so that the middle level isn't missing
 * there.
 */
const tree = [
  {
    name: '浙江省',
    city: [
      { name: '杭州市', area: ['上城区', '西湖区', '滨江区', '余杭区'] },
      { name: '宁波市', area: ['海曙区', '鄞州区'] },
    ],
  },
  {
    name: '江苏省',
    city: [
      { name: '南京市', area: ['玄武区', '秦淮区', '鼓楼区'] },
      { name: '苏州市', area: ['姑苏区', '吴中区'] },
    ],
  },
  { name: '上海市', city: [{ name: '上海市', area: ['黄浦区', '徐汇区', '长宁区'] }] },
];

export default function Pickers() {
  // The refs are null until their dialogs have mounted, so the entries call show() with ?. and a
  // press before that does nothing.
  const company = useRef<DialogHandle>(null);
  const sex = useRef<DialogHandle>(null);
  const floor = useRef<DialogHandle>(null);
  const house = useRef<DialogHandle>(null);
  const area = useRef<DialogHandle>(null);
  const date = useRef<DialogHandle>(null);
  const booking = useRef<DialogHandle>(null);
  const month = useRef<DialogHandle>(null);
  // A position in companies, not a name; 0 stands for 顺丰速运 until something is confirmed.
  const [chosen, setChosen] = useState(0);
  const [result, setResult] = useState('');
  // Takes any number of values, so pickers with one, two or three columns can use it directly as
  // their callback. tell('6层', '18层') shows "6层","18层" with the quotes, and an undefined value
  // leaves an empty place between the commas.
  const tell = (...values: unknown[]) => setResult(values.map((one) => JSON.stringify(one)).join());
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.list}>
        <Entry onPress={() => company.current?.show()}>快递公司</Entry>
        <Entry onPress={() => sex.current?.show()}>性别</Entry>
        <Entry onPress={() => floor.current?.show()}>楼层</Entry>
        <Entry onPress={() => house.current?.show()}>户型</Entry>
        <Entry onPress={() => area.current?.show()}>地区</Entry>
        <Entry onPress={() => date.current?.show()}>日期</Entry>
        <Entry onPress={() => booking.current?.show()}>预约时间</Entry>
        <Entry onPress={() => month.current?.show()}>月份</Entry>
        <Text testID="result" style={styles.result}>
          {result}
        </Text>
      </ScrollView>
      <CustomPicker
        ref={company}
        list={companies}
        selectedIndex1={chosen}
        titleText="快递公司"
        bg={accents.customer.main}
        itemSelectedColor={accents.customer.main}
        onPickerConfirm={(name) => {
          tell(name);
          // Turns the name back into the index that selectedIndex1 takes: 中通快递 gives 2. Without
          // the check, a missing name would make indexOf return -1 and lose the former choice.
          if (name) setChosen(companies.indexOf(name));
        }}
      />
      <CustomPicker
        ref={sex}
        source={1}
        list={sexes}
        labelOf={({ sex }) => sex}
        titleText="选择性别"
        itemSelectedColor={accents.customer.main}
        onPickerConfirm={(record) => tell(record)}
      />
      <CustomPicker
        ref={floor}
        list={floors}
        list1={floors}
        selectedIndex1={5}
        selectedIndex2={17}
        titleText="楼层"
        itemTitleLeft="所在楼层"
        itemTitleRight="总楼层"
        onPickerConfirm={tell}
      />
      <CustomPicker
        ref={house}
        list={rooms.map((number) => `${number}室`)}
        list1={rooms.map((number) => `${number}厅`)}
        list2={rooms.map((number) => `${number}卫`)}
        titleText="户型"
        onPickerConfirm={tell}
      />
      <AreaPicker ref={area} areaJson={tree} onPickerConfirm={tell} />
      <DatePicker
        ref={date}
        HH={false}
        accent={accents.renting.main}
        onPickerConfirm={(selection) => tell(selection, dateText(selection))}
      />
      <DatePicker2
        ref={booking}
        accent={accents.errand.main}
        onPickerConfirm={(selection) => tell(selection, dateText(selection))}
      />
      <MonthPicker ref={month} accent={accents.station.main} onPick={tell} />
    </View>
  );
}

function Entry({ children, onPress }: { children: string; onPress: () => void }) {
  return (
    <Text style={styles.entry} onPress={onPress}>
      {children}
    </Text>
  );
}

/**
 * The list is a wrapping row, so the full width of result pushes that text onto a line of its own
 * below the entries.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, padding: space.edge },
  entry: {
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(10),
    borderRadius: 6,
    backgroundColor: colors.surface,
    fontSize: type.label,
    color: colors.text,
  },
  result: { width: '100%', fontSize: type.label, color: colors.text },
});
