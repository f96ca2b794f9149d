/*
 * Shows the station's coupons in two tabs, where the chosen tab's index is the list's query, the
 * request's filter and the sign that a card is usable, so one state value drives all three.
 */
import { useState } from 'react';

import { accents, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { CouponCard } from './CouponCard';

const tabs = [{ title: '可用' }, { title: '历史' }];

/** The station's coupons; each tab's come at once. */
export default function DiscountsPage() {
  const [tab, setTab] = useState(0);
  const list = usePagedList({
    query: tab,
    // No page is passed on, as the reply is taken for the tab's whole list. The index goes out
    // unchanged: 0 for the first tab, 1 for the second.
    load: () => HttpClient.get('serviceStationPersonalCenter/userCouponInfo', { isEffective: tab }),
    rows: (data) => data.couponSimpleInfoDtoList,
    keyOf: ({ id }) => id,
    endLineFrom: Infinity,
  });
  return (
    <Screen>
      <StatusTabs tabs={tabs} chosen={tab} choose={setTab} accent={accents.station} />
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        empty={{ img: 'img_no_result', content: '暂无优惠券' }}
      >
        {(coupon) => <CouponCard coupon={coupon} usable={tab === 0} />}
      </PagedList>
    </Screen>
  );
}
