/*
 * Collects the description, region, address, photos and facilities of the house and passes them on
 * as addHouse2. The text, region and photos live in one form, while the chosen facilities are held
 * apart, because their starting value depends on a list that is still loading. The foot button
 * validates both together, waits for the photos to be stored and pushes the last step with the
 * earlier params spread in, so the first step's answers and the shared sent ref go along.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { singleBlanks } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { AutoGrowInput } from '@/widgets/kit/forms/AutoGrowInput';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { TextField } from '@/widgets/kit/forms/TextField';
import { TitledPickerRow } from '@/widgets/kit/forms/TitledPickerRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { useStoredPictures } from '@/widgets/kit/pictures/useStoredPictures';
import { FacilityGrid } from './FacilityGrid';
import { FormBlock, formPage, TitledRow } from './FormParts';
import { HousePhotos } from './HousePhotos';
import { placeFailure, placeStep, placeToEdit } from './placeRules';

/** The second step of a listing: what and where the house is, with photos and facilities. */
export default function AddHousingResourcePage2({
  params,
}: ScreenProps<'AddHousingResourcePage2'>) {
  const { push } = useNav();
  const { houseInfo } = params;
  // The whole load is kept, not just its data, since the grid also needs its state and reload to
  // offer a retry.
  const facilities = useLoaded(() => HttpClient.get('houseCommon/getHouseDevice', {}));
  const { form, change, field } = useForm(() => placeToEdit(houseInfo));
  // Undefined means that the user hasn't touched the facilities yet. An empty array is a real
  // choice: everything was unticked.
  const [chosenIds, setChosenIds] = useState<readonly string[]>();
  const [pickingRegion, setPickingRegion] = useState(false);
  // Follows the photos in the form, so adding or removing one there changes what has to be stored
  // before the next step.
  const stored = useStoredPictures(form.photos);

  // Until the first tap the selection comes from the stored house, in the order of the loaded
  // list: with a, b, c loaded and c, a stored it is a, c. Stored ids that the list lacks drop out,
  // and while the list is loading the result is empty. After a tap chosenIds wins, even when
  // empty, because ?? passes over just null and undefined.
  const deviceIds =
    chosenIds ??
    (facilities.data ?? [])
      .map(({ id }) => id)
      .filter((id) => houseInfo?.houseDeviceInfoDtos?.some(({ deviceId }) => deviceId === id));

  const [next] = useSubmit(() => {
    // Takes deviceIds and not chosenIds, so facilities that came with the house count without
    // being tapped again.
    const failure = placeFailure(form, deviceIds);
    if (failure) return ToastComponent.show(failure);
    if (stored.missing) {
      stored.retry();
      return ToastComponent.show('数据处理中，请稍后重试！');
    }
    // The photos are replaced by their stored data in a copy, in the same order; the form keeps
    // its own entries for the way back.
    const addHouse2 = placeStep({ ...form, photos: form.photos.map(stored.dataOf) }, deviceIds);
    push('AddHousingResourcePage3', { ...params, addHouse2 });
  });

  // Shared props for the free text inputs. The rule and onBlur come after the spread and so
  // override what field may supply under those names.
  const text = (name: 'title' | 'comment' | 'detailAddress' | 'community') => ({
    ...field(name),
    rule: singleBlanks,
    // Trims when the input loses focus, not while typing, where it would swallow the blank between
    // two words. The function form reads the text held at that moment, not the one from the render
    // that made the handler.
    onBlur: () => change((held) => ({ [name]: held[name].trim() })),
  });

  return (
    <Screen
      scroll
      style={formPage}
      foot={
        <FootButton color={accents.renting.main} onPress={next}>
          下一步
        </FootButton>
      }
    >
      <FormBlock>
        <Labelled label="房源主标题">
          <TextField
            {...text('title')}
            maxLength={20}
            accessibilityLabel="房源主标题"
            placeholder="请描述房源优势或地理优势（6~20个字）"
            style={[styles.grey, styles.title]}
          />
        </Labelled>
        <Labelled label="房源详细介绍">
          <CountedInput
            {...text('comment')}
            maxLength={100}
            height={scaleSize(76)}
            placeholder="请描述该房源的位置、交通情况、周边设施等情况（30~100个字）"
            style={styles.grey}
          />
        </Labelled>
        <TitledPickerRow
          textTitle="房源位置"
          rightText={form.region.site || '请选择小区所在地区'}
          onClick={() => {
            // Dismissing the keyboard also takes the focus from an open input, which lets its
            // onBlur trim run before the region dialog appears.
            Keyboard.dismiss();
            setPickingRegion(true);
          }}
        />
        <TitledRow title="详细地址" style={styles.growing}>
          <AutoGrowInput
            {...text('detailAddress')}
            maxLength={100}
            minHeight={scaleSize(38)}
            placeholder="请输入详细地址信息，如道路、门牌号、小区楼栋号、单元室等"
            style={styles.line}
          />
        </TitledRow>
        <TitledRow title="小区名称" style={styles.growing}>
          <AutoGrowInput
            {...text('community')}
            maxLength={30}
            placeholder="请输入小区名称"
            style={styles.line}
          />
        </TitledRow>
      </FormBlock>
      <FormBlock>
        <HousePhotos
          photos={form.photos}
          change={(edit) => change((held) => ({ photos: edit(held.photos) }))}
        />
        <Labelled label="房源设施">
          <FacilityGrid facilities={facilities} chosen={deviceIds} choose={setChosenIds} />
        </Labelled>
      </FormBlock>
      {pickingRegion && (
        <RegionPickerDialog
          data={form.region}
          accent={accents.renting.main}
          ClickExit={() => setPickingRegion(false)}
          callBack={(region) => {
            // Both fields go in one change, so the new region is never held together with the
            // storedAddress that belonged to the former one. Leaving through ClickExit touches
            // neither.
            change({ region, storedAddress: '' });
            setPickingRegion(false);
          }}
        />
      )}
    </Screen>
  );
}

/**
 * Puts the label above its content, for inputs that need the full width; TitledRow serves the
 * other rows.
 */
function Labelled({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.labelled}>
      <Text variant="body">{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  labelled: { gap: space.gap, paddingVertical: space.edge },
  grey: { borderRadius: 4, backgroundColor: colors.page },
  title: {
    height: scaleSize(38),
    paddingHorizontal: space.gap,
    fontSize: type.body,
    color: colors.text,
  },
  growing: { alignItems: 'flex-start', paddingVertical: space.edge },
  line: { flex: 1, padding: 0, fontSize: type.body },
});
