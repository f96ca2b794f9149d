import { useEffect, useRef, useState } from 'react';

import type { ListedHouse } from '@/api/renting/houses';
import { useScrolled } from '@/core/hooks/useScrolled';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { openAgreement } from '@/core/navigation/openAgreement';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readLocation } from '@/core/storage/locationRecords';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { Screen } from '@/widgets/kit/page/Screen';
import { HouseCard } from '../house/HouseCard';
import { defaultCentre, locateCentre, useCentre, type Centre } from './centre';
import { FixedBar, HomeTop } from './HomeTop';

const menu = [
  { name: '预约中心', icon: 'icon_time', follow: (nav: Nav) => nav.open('AppointmentCenter') },
  { name: '已定房源', icon: 'qiandinghetong', follow: (nav: Nav) => nav.open('HouseOrder') },
  { name: '收藏房源', icon: 'icon_pingjia', follow: (nav: Nav) => nav.open('HouseCollection') },
  { name: '历史浏览', icon: 'ditie', follow: (nav: Nav) => nav.open('BrowsingHistory') },
  { name: '用户协议', icon: 'icon_shouce', follow: (nav: Nav) => openAgreement(nav, 3, 0) },
  { name: '隐私政策', icon: 'yinsi', follow: (nav: Nav) => openAgreement(nav, 3, 1) },
] as const;

const barFrom = scaleSize(160);
const empty = { img: 'img_no_result', content: '暂无房源...' } as const;

/** Where a leaser begins: the searches, and the houses around the centre. */
export default function RentingHomePage({ back }: ScreenProps<'RentingHomePage'>) {
  const nav = useNav();
  const userInfo = useUserInfo();
  const [centre, refresh] = useCentre();
  const [located, setLocated] = useState<Centre>();
  useEffect(() => {
    void readLocation('adcode').then(async (last) => last || setLocated(await locateCentre()));
  }, []);

  const [days, setDays] = useState<number>();
  const { latitude, longitude } = centre ?? defaultCentre;
  const list = usePagedList({
    enabled: !!centre,
    query: [latitude, longitude],
    needsData: true,
    load: (page) =>
      HttpClient.get('houseLeaser/getRecommendHouseLeaserGet', { latitude, longitude, ...page }),
    rows: (data) => data.houseBaseInfoDtoList,
    keyOf: ({ houseId }: ListedHouse) => houseId,
    onPage: (data) => setDays(data.saveOrUpdateDay),
  });

  const { past: scrolled, onScroll } = useScrolled(barFrom);
  const drawer = useRef<DrawerHandle>(null);
  const top = { city: { centre, located, refresh }, back, showMenu: () => drawer.current?.show() };
  return (
    <Screen background={colors.surface} statusBar={scrolled ? undefined : 'light'}>
      <PagedList
        list={list}
        header={<HomeTop {...top} />}
        empty={empty}
        nextPageAt="rest"
        onScroll={onScroll}
      >
        {(house) => <HouseCard itemObj={house} saveOrUpdateDay={days} />}
      </PagedList>
      {scrolled && <FixedBar {...top} />}
      <PopRightView
        ref={drawer}
        userInfo={userInfo}
        listData={menu}
        onClickListNav={(index) => {
          drawer.current?.hide();
          void menu[index]?.follow(nav);
        }}
      />
    </Screen>
  );
}
