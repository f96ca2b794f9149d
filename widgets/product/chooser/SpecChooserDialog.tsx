import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { SpecColumn, Specifications } from '@/api/shopping/cart';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { BuyButtons } from '../BuyButtons';
import { GoodsSheet } from '../GoodsSheet';
import { Stepper } from '../Stepper';
import { chosenText, isChosen, limitMessage, type Limits } from './choice';
import { useChoice, type Choice } from './useChoice';

type Confirm = (stockId: string, count: number) => void;

type Props = Limits & {
  choice: Choice;
  /** With any, "立即购买" stands beside "确定". */
  source?: string;
  /** 2: "立即购买" and "加入购物车". */
  btnNum?: 1 | 2;
  /** Whether "确定" buys, and which limit holds. */
  isBuy?: boolean;
  onClickBuy?: Confirm;
  onClickAddCart: Confirm;
  clickExit: () => void;
};

/** An option of each column, and how many. Drawn while it's needed. */
export function SpecChooserDialog({
  choice,
  source,
  btnNum = 1,
  isBuy = true,
  onClickBuy,
  onClickAddCart,
  clickExit,
  ...limits
}: Props) {
  const { columns, entries, stock, count } = choice;
  if (!columns) return null;

  const step = (by: 1 | -1) => {
    const refusal = by === 1 && !columns.stocks && limitMessage(count, isBuy, limits);
    if (refusal) ToastComponent.show(refusal);
    else choice.setCount(count + by);
  };

  const button = (label: string, confirm: Confirm | undefined) => ({
    label,
    press: () => {
      if (!choice.allChosen) ToastComponent.show('请选择全部参数再提交哦～');
      else if (stock?.id) confirm?.(stock.id, count);
      else if (!stock) {
        // Nothing is bought at a price that wasn't shown: the answer needs another press.
        ToastComponent.show('正在查询价格，请稍后再试');
        if (!choice.lookingUp) void choice.lookUp();
      }
    },
  });
  const main =
    btnNum === 2
      ? button('加入购物车', onClickAddCart)
      : button('确定', isBuy ? onClickBuy : onClickAddCart);

  return (
    <GoodsSheet
      picture={choice.picture || columns.productPictureUrl}
      title={columns.productTitle}
      onClose={clickExit}
      facts={
        <>
          {entries.length > 0 && (
            <Text variant="small" color="faint" numberOfLines={1}>
              已选：{chosenText(entries)}
            </Text>
          )}
          <MoneyText
            amount={choice.price ?? columns.productPriceStr}
            size={setSpText(22)}
            small={type.body}
            withoutPoint="small"
            style={choice.lookingUp && styles.uncertain}
          />
        </>
      }
      foot={
        <>
          <View testID="quantity" aria-busy={choice.lookingUp} style={styles.quantity}>
            <Text variant="body" bold>
              数量
            </Text>
            <Stepper count={count} most={stock?.number} onStep={step} />
          </View>
          <BuyButtons
            buttons={source || btnNum === 2 ? [button('立即购买', onClickBuy), main] : [main]}
            soldOut={stock?.number === 0}
          />
        </>
      }
    >
      {columns.productOptionalColInitDtoList?.map((column) => (
        <Chips key={column.id} column={column} choice={choice} />
      ))}
    </GoodsSheet>
  );
}

type StationProps = Pick<Props, 'onClickAddCart' | 'clickExit'> & {
  productId: string;
  productSpecificationsData: Specifications;
};

/** In a station's shop: for the cart only, and each product starts blank. */
export const StationSpecChooser = (props: StationProps) => (
  <BlankChooser key={props.productId} {...props} />
);

function BlankChooser({ productId, productSpecificationsData, ...answers }: StationProps) {
  const choice = useChoice({ productId, cloudStoreId: '' }, productSpecificationsData);
  return <SpecChooserDialog choice={choice} isBuy={false} {...answers} />;
}

function Chips({ column, choice }: { column: SpecColumn; choice: Choice }) {
  return (
    <>
      <Text variant="body" bold style={styles.column}>
        {column.colName}
      </Text>
      <View style={styles.chips}>
        {column.productOptionColValueDtoList.map((option) => {
          const chosen = isChosen(choice.entries, column, option);
          return (
            <TouchableOpacity
              key={option.id}
              accessibilityRole="radio"
              aria-checked={chosen}
              activeOpacity={0.7}
              style={[styles.chip, chosen && styles.chosen]}
              onPress={() => choice.choose(column, option)}
            >
              <Text variant="small" color={chosen ? 'white' : 'text'}>
                {option.optionName}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  uncertain: { opacity: 0.4 },
  quantity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { marginTop: space.edge, marginBottom: space.gap },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scaleSize(56),
    maxWidth: '100%',
    minHeight: scaleSize(30),
    paddingHorizontal: scaleSize(14),
    borderRadius: scaleSize(15),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: accents.customer.main },
});
