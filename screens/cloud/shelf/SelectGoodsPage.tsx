/*
 * Lets the writer of a post tick goods from their own shelf and returns them to the page that
 * asked. The rows come from useShelf and the ticks from useChoice, which is given the goods passed
 * in as itemArr. There is no confirm button: leaving the page hands the current choice back. When
 * the list is empty, the shelf's status decides what is said and what the button does.
 */
import { StyleSheet, View } from 'react-native';

import { shelfStatuses } from '@/api/cloud/shelf';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useChoice } from '../useChoice';
import { ShelfCell, shelfGrid } from './ShelfCell';
import { goodsOfPost, productIdsOf } from './shelving';
import { useShelf } from './useShelf';

/**
 * A certified shelf has no button text, as there is nothing left to apply for.
 */
const emptyByStatus: Record<number, { content: string; btnText?: string }> = {
  [shelfStatuses.none]: {
    content: '您目前还未开通云店货架，请在云秀个人中心认证货架',
    btnText: '去认证',
  },
  [shelfStatuses.pending]: { content: 'Tavimo云秀运营客服正在加班为您审核', btnText: '暂无商品' },
  [shelfStatuses.certified]: { content: '暂无商品' },
  [shelfStatuses.refused]: { content: '审核失败', btnText: '重新提交' },
};

export default function SelectGoodsPage({ params }: ScreenProps<'SelectGoodsPage'>) {
  const { open } = useNav();
  const { userId = '' } = useUserInfo();
  // The last argument is false as long as the user's id is empty.
  const { list, shelfStatus, field } = useShelf(userId, 'post', userId !== '');
  const { chosen, has, toggle } = useChoice(goodsOfPost, params.itemArr);
  // Hands over both the ids and the goods themselves; without a returnGoodsArr callback nothing is
  // passed on.
  useLeave(() => params.returnGoodsArr?.(productIdsOf(chosen), chosen));
  const apply = () => {
    // While an application is pending the button is shown but does nothing, so no second one is
    // started from here.
    if (shelfStatus !== shelfStatuses.pending) open('ApplyCloudPage');
  };

  // An unknown shelfStatus is looked up as -1. Where the table has no entry, spreading undefined
  // adds nothing and the content stays ''.
  return (
    <Screen>
      <View style={styles.bar}>
        <SearchField placeholder="请输入搜索内容" {...field} />
      </View>
      <PagedList
        {...shelfGrid}
        list={list}
        empty={{
          img: 'img_no_attention',
          content: '',
          ...emptyByStatus[shelfStatus ?? -1],
          onClickBtn: apply,
        }}
      >
        {(goods) => (
          <ShelfCell goods={goods} checked={has(goods)} onPress={() => toggle(goods)}>
            ￥{goods.suggestedPrice}/<Text bold>赚￥{goods.earnMoney}</Text>
          </ShelfCell>
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: 8, paddingHorizontal: space.edge, backgroundColor: colors.surface },
});
