import { useState } from 'react';

import { useScrolled } from '@/core/hooks/useScrolled';
import { colors } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { reportStation } from '../reportStation';
import { CircleBar, CircleHead } from './CircleHead';
import { LifeNewsCard } from './LifeNewsCard';
import { OrderBar, type Order } from './OrderBar';
import { PublishButton } from './PublishButton';
import { useCirclePosts } from './useCirclePosts';

/** One station's life circle. */
export default function ACertainCircleOfLife({
  params: { serviceStationId },
  back,
}: ScreenProps<'ACertainCircleOfLife'>) {
  const nav = useNav();
  const [order, setOrder] = useState<{ by: Order; loads: number }>({ by: 1, loads: 0 });
  const { list, openPost } = useCirclePosts(
    { serviceStationId, orderByType: order.by, browseType: 0 },
    order.loads,
  );
  const loaded = useLoaded(
    () =>
      HttpClient.get('station/serviceStationLifeCircleInfo', { serviceStationId, browseType: 0 }),
    {},
  );
  const circle = loaded.data ?? {};
  const lifeCircleId = circle.serviceStationLifeCircleId;
  const { scrolled, onScroll } = useScrolled();
  const [menuOpen, setMenuOpen] = useState(false);
  const report = () => {
    setMenuOpen(false);
    void reportStation(nav, 'life', lifeCircleId, circle.serviceStationUserId);
  };

  return (
    <Screen
      loaded={loaded}
      background={colors.surface}
      statusBar={loaded.data && 'light'}
      bar={!loaded.data && <ScreenBar back={back} />}
    >
      <PagedList
        list={list}
        nextPageAt="rest"
        header={<CircleHead circle={circle} />}
        pinned={
          <OrderBar order={order.by} choose={(by) => setOrder({ by, loads: order.loads + 1 })} />
        }
        pinnedBelow={headerHeight}
        empty={{ img: 'img_no_content', content: '' }}
        onScroll={onScroll}
      >
        {(post) => <LifeNewsCard itemObj={post} toACertainCircleOfLife={openPost} />}
      </PagedList>
      <CircleBar
        circle={circle}
        scrolled={scrolled}
        back={back}
        onSearch={() => nav.push('CircleLifeSearchResult', { serviceStationId })}
        onMore={() => setMenuOpen(true)}
      />
      <PublishButton
        scrolled={scrolled}
        onPress={() => nav.push('PublishCircleLife', { lifeCircleId })}
      />
      {menuOpen && (
        <ActionMenu
          actions={[{ icon: 'jubao1', label: '举报', press: report }]}
          onClose={() => setMenuOpen(false)}
        />
      )}
    </Screen>
  );
}
