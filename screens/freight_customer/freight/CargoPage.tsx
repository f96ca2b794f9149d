import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { accents, colors } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { ChipGridPicker } from '@/widgets/kit/forms/ChipGridPicker';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import { withLastKept, withoutPhoto } from '@/widgets/kit/pictures/photoList';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { FieldTitle, RequiredNote } from '@/widgets/sending/FieldTitle';
import { saveDraft, sidesOf, typeChips, weightClasses } from './drafts';

const color = accents.freight.main;
const metres = ['1m', '2m', '3m', '4m', '5m'];
const mostPictures = 4;

export default function CargoPage({ params, back }: ScreenProps<'CargoPage'>) {
  const { cargoTypeArray: types, refresh } = params;
  const [itemTypeId, setItemTypeId] = useState(params.itemTypeId);
  const [volume, setVolume] = useState(params.volume);
  const [cargoWeight, setCargoWeight] = useState(params.cargoWeight);
  const [pictures, setPictures] = useState(params.imgsArr?.filter(Boolean) ?? []);
  const picker = useRef<DialogHandle>(null);
  const sides = sidesOf(volume);

  function finish() {
    refresh();
    back();
  }
  useHeaderActions({ switch: finish });

  function measure(...turned: string[]) {
    setVolume(`${sides.map((side, at) => parseInt(turned[at] ?? '', 10) || side).join('*')}m`);
  }

  async function addPictures() {
    const picked = await pickPictures({ count: Infinity });
    setPictures((held) => withLastKept(held, picked, mostPictures));
  }

  const [save] = useSubmit(async () => {
    const type = types.find(({ id }) => id === itemTypeId);
    if (!type || !volume || !cargoWeight) return ToastComponent.show('*为必填项', 'icon_tousu');
    await saveDraft('cargoType', {
      type: type.codeValue,
      itemTypeId: type.id,
      volume,
      cargoWeight,
      imgsArr: [...pictures, ''].slice(0, mostPictures),
      dataArray: typeChips(types, type.id),
      weightArray: weightClasses.map(({ title }, id) => ({
        id,
        title,
        checked: title === cargoWeight,
      })),
    });
    finish();
  });

  const foot = (
    <>
      <RequiredNote />
      <FootButton color={color} onPress={save}>
        保存
      </FootButton>
    </>
  );

  return (
    <>
      <Screen scroll background={colors.surface} style={styles.content} foot={foot}>
        <FieldTitle text="物品" required />
        <ChipGridPicker
          filled
          dataArray={types}
          index={types.findIndex(({ id }) => id === itemTypeId)}
          changeSelect={({ id }) => setItemTypeId(id)}
        />
        <FieldTitle text="体积" required />
        <FormRow
          textInputTitle="长宽高"
          rightText={volume ?? '请选择'}
          rightTextStyle={{ color: volume ? colors.text : colors.textFaint }}
          lineWidth={width}
          lineHeights={scaleSize(32)}
          onClickRight={() => picker.current?.show()}
        />
        <FieldTitle text="预估重量" unit="（公斤）" required />
        <ChipGridPicker
          filled
          dataArray={weightClasses}
          index={weightClasses.findIndex(({ title }) => title === cargoWeight)}
          changeSelect={({ title }) => setCargoWeight(title)}
        />
        <FieldTitle text="物品图片" />
        <PhotoTiles
          pictures={pictures}
          most={mostPictures}
          width={width}
          color={color}
          addText="最多四张"
          onAdd={addPictures}
          onDelete={(index) => setPictures(withoutPhoto(pictures, index))}
        />
      </Screen>
      <CustomPicker
        ref={picker}
        list={metres}
        list1={metres}
        list2={metres}
        itemTitleLeft="长"
        itemTitleRight="宽"
        itemTitleRight2="高"
        selectedIndex1={sides[0] - 1}
        selectedIndex2={sides[1] - 1}
        selectedIndex3={sides[2] - 1}
        bg={color}
        itemSelectedColor={color}
        onPickerConfirm={measure}
      />
    </>
  );
}

const edge = scaleSize(16);
const width = SCREEN_WIDTH - 2 * edge;

const styles = StyleSheet.create({ content: { paddingHorizontal: edge, paddingBottom: edge } });
