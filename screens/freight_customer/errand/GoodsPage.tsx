/*
 * Lets the user describe an errand's goods and keeps them as a draft on the device. The route's
 * parameters fill the panel; saving stores the draft, reports to the opener through `refresh` and
 * goes back. The header's switch also reports and goes back, but stores nothing and passes no
 * values.
 */
import { useSubmit } from '@/core/input/useSubmit';
import { colors } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { GoodsInfoPanel, type GoodsInfo } from '@/widgets/sending/GoodsInfoPanel';
import { typeChips } from '../freight/drafts';
import { goodsText, type GoodsDraft } from './errandForm';

export default function GoodsPage({ params, back }: ScreenProps<'GoodsPage'>) {
  const { cargoTypeArray, itemTypeId, img, refresh, ...saved } = params;
  useHeaderActions({
    switch() {
      refresh();
      back();
    },
  });

  const [save] = useSubmit(async ({ itemType, id, index, num, remark, ...goods }: GoodsInfo) => {
    // Without a type or its id nothing is stored and the page stays open.
    if (!itemType || !id) return ToastComponent.show('*为必填项', 'icon_tousu');
    const draft: GoodsDraft = {
      type: goodsText(itemType, num),
      itemTypeId: id,
      num,
      img: goods.img ?? null,
      dataArray: typeChips(cargoTypeArray, id),
      remark,
      index,
      itemType,
    };
    // Awaited before `refresh`, so that an opener that reads the stored draft finds this one and
    // not the one before.
    await DeviceStorage.save('GoodsType', draft);
    refresh(draft.img, num);
    back();
  });

  return (
    <Screen background={colors.surface}>
      <GoodsInfoPanel
        source="er"
        datas={cargoTypeArray}
        saved={{ ...saved, id: itemTypeId, img: img ?? undefined }}
        onClick={save}
      />
    </Screen>
  );
}
