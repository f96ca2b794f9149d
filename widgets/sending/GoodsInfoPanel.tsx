/*
 * Edits one `GoodsInfo` and hands it back whole when "保存" is pressed. The fields write their
 * changes into one form state, which starts from `saved`; nothing reaches the caller before the
 * press. `source` picks the wording, the colour, the weight limit and the layout from a table.
 * `Weight` holds no state of its own and reports each step to the panel.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useForm } from '@/core/input/useForm';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { ChipGridPicker } from '@/widgets/kit/forms/ChipGridPicker';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { useFieldInSight } from '@/widgets/kit/page/useFieldInSight';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { FieldTitle, RequiredNote } from './FieldTitle';

export type GoodsInfo = {
  /** The chosen item type's name; empty, without `id` and `index`, while none is chosen. */
  itemType: string;
  id?: string;
  /**
   * The position in `datas`. It goes before `id` when the chosen chip is looked up.
   */
  index?: number;
  /** Whole kilograms. */
  num: number;
  /** A data URI or an address. */
  img?: string;
  remark: string;
};

/**
 * Shared by both parcel forms, which differ only in colour. Infinity means that the weight has no
 * upper limit.
 */
const parcels = {
  notice: '实际重量以服务站确定为准',
  placeholder: '可以说明货品特殊情况或者给服务站捎句话',
  heaviest: Infinity,
  wholeScreen: false,
};

/**
 * The keys are the values `source` may take; a new form needs an entry here with all five fields.
 */
const forms = {
  ex: { ...parcels, color: accents.parcel.main },
  ex_s: { ...parcels, color: accents.errand.main },
  er: {
    notice: '最高重量25kg',
    placeholder: '可以说明货品特殊情况或者给跑腿小哥捎句话',
    heaviest: 25,
    wholeScreen: true,
    color: accents.errand.main,
  },
};

type Props = {
  /** The item types. */
  datas: readonly { id: string; codeValue: string }[];
  /** What was saved before; read once. */
  saved?: Partial<GoodsInfo>;
  /** In a sheet of the customer's parcel form or of a station's; or as an errand's whole screen. */
  source?: keyof typeof forms;
  /** Only the item type. */
  brief?: boolean;
  /** "保存". Nothing is checked: the item type may be empty. */
  onClick: (goods: GoodsInfo) => void;
};

/** What is sent: its type, weight, a photo and a remark. */
export function GoodsInfoPanel({ datas, saved, source = 'ex', brief = false, onClick }: Props) {
  const { color, notice, placeholder, heaviest, wholeScreen } = forms[source];
  // A saved weight of 0 turns into 1 as well as a missing one, since the lowest weight the stepper
  // allows is 1.
  const { form: goods, change } = useForm<GoodsInfo>({
    itemType: saved?.itemType ?? '',
    id: saved?.id,
    index: saved?.index,
    num: saved?.num || 1,
    img: saved?.img,
    remark: saved?.remark ?? '',
  });
  const fieldInSight = useFieldInSight();

  // Takes the first picture picked. When none comes back, the photo already there stays.
  const addPhoto = async () => {
    const [img] = await pickPictures();
    if (img) change({ img });
  };

  // Common to both buttons, of which one is drawn: the wide one at the end of the scrolled content
  // in a sheet, or the foot button below it on a whole screen.
  const save = { color, children: '保存', onPress: () => onClick(goods) };

  // Without a saved index the chip is found by id: `t2` among `t0`, `t1` and `t2` gives 2, and no
  // match gives -1, which leaves no chip chosen. In brief form the hidden fields still keep their
  // values, so "保存" hands back the weight, photo and remark from `saved` or their defaults.
  return (
    <View style={[styles.panel, wholeScreen && styles.fill]}>
      <ScrollView
        {...fieldInSight}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <FieldTitle text="物品类型" required />
        <ChipGridPicker
          dataArray={datas}
          index={goods.index ?? datas.findIndex(({ id }) => id === goods.id)}
          color={color}
          changeSelect={({ id, codeValue }, index) => change({ itemType: codeValue, id, index })}
        />
        {!brief && (
          <>
            <FieldTitle text="预估重量" unit="（公斤）" required>
              <Text variant="note">注：{notice}</Text>
            </FieldTitle>
            <Weight num={goods.num} heaviest={heaviest} onChange={(num) => change({ num })} />
            <FieldTitle text="物品图片" unit="（1张）" />
            <PhotoTiles
              pictures={goods.img ? [goods.img] : []}
              most={1}
              size={scaleSize(72)}
              addText="上传照片"
              onAdd={addPhoto}
              onDelete={() => change({ img: undefined })}
            />
            <FieldTitle text="备注" />
            <CountedInput
              text={goods.remark}
              maxLength={20}
              height={scaleSize(40)}
              placeholder={placeholder}
              onChangeText={(remark) => change({ remark })}
            />
          </>
        )}
        {!wholeScreen && <WideButton {...save} style={styles.save} />}
      </ScrollView>
      {wholeScreen && (
        <>
          <RequiredNote />
          <FootButton {...save} />
        </>
      )}
    </View>
  );
}

type WeightProps = { num: number; heaviest: number; onChange: (num: number) => void };

/**
 * A stepper that moves by one kilogram. The number between the buttons is plain text, so a weight
 * can't be typed.
 */
function Weight({ num, heaviest, onChange }: WeightProps) {
  // `to` is the weight a tap would lead to, not a difference; the range check, the sign's size and
  // the reported value all come from it.
  const step = (sign: string, name: string, to: number) => {
    // At 1 the minus would lead to 0 and is disabled. With a limit of 25 the plus still works at
    // 24 and is disabled at 25, as 26 is beyond it.
    const disabled = to < 1 || to > heaviest;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        disabled={disabled}
        style={[styles.step, disabled && styles.spent]}
        onPress={() => onChange(to)}
      >
        <Text variant={to < num ? 'small' : 'header'} color={disabled ? '#ccc' : 'text'}>
          {sign}
        </Text>
      </TouchableOpacity>
    );
  };
  return (
    <View style={styles.stepper}>
      {step('—', '减少重量', num - 1)}
      <View style={styles.amount}>
        <Text variant="title">{num}</Text>
      </View>
      {step('+', '增加重量', num + 1)}
    </View>
  );
}

const edge = scaleSize(16);
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const outline = '#d9d9d9';

/**
 * In a sheet the panel is as high as its content but may shrink, and then the content scrolls;
 * `fill` stretches it over the whole screen. The stepper hides its overflow so that the grey of a
 * disabled button doesn't cover the rounded corners.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: colors.surface },
  fill: { flex: 1 },
  content: { paddingHorizontal: edge },
  save: { marginVertical: edge },
  stepper: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    height: scaleSize(32),
    borderWidth: hairline,
    borderColor: outline,
    borderRadius: 4,
    overflow: 'hidden',
  },
  step: { ...centred, width: scaleSize(40) },
  spent: { backgroundColor: colors.page },
  amount: {
    ...centred,
    minWidth: scaleSize(60),
    borderLeftWidth: hairline,
    borderRightWidth: hairline,
    borderColor: outline,
  },
});
