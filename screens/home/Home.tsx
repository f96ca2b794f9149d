/*
 * Puts the home tab together: a bar with the city over a post list, whose header carries the
 * banners, services, deals and stars. The chosen option and the city go into `useHomeFeed`, and
 * the resulting feed is both drawn by the list and changed by the post actions, so an action shows
 * on the cards. The hooks for start jobs and updates run beside it and hand back dialogs, which
 * are drawn last.
 */
import { useEffect, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { changeIn, usePostActions } from '@/widgets/post/actions/usePostActions';
import { NewsCardList } from '@/widgets/post/cards/NewsCardList';
import { reportStart, useAppUpdate } from '@/widgets/update/useAppUpdate';
import { settleVersion } from '@/widgets/update/versions';
import { Banners } from './blocks/Banners';
import { DealsBox } from './blocks/DealsBox';
import { HomeBar } from './blocks/HomeBar';
import { ServiceGrid } from './blocks/ServiceGrid';
import { StarList, useStars } from './blocks/StarList';
import { FeedOptions, useHomeFeed, type HomeFeedOption } from './feed';
import { useHomeCity } from './place/useHomeCity';
import { useStartJobs } from './start/useStartJobs';

/** The customer's tab 首页. */
export default function Home() {
  useEffect(() => void reportStart(), []);
  const [option, setOption] = useState<HomeFeedOption>('热门');
  const city = useHomeCity();
  const { stars, reloadStars } = useStars();
  const feed = useHomeFeed(option, city);
  // Stars and posts are reloaded side by side, and the joint promise is fulfilled only when both
  // are done.
  const reload = useNewest(() => Promise.all([reloadStars(), feed.reload()]));
  const { actions, sheets } = usePostActions({
    change: changeIn(feed),
    refreshPage: option === '家乡' ? undefined : () => void feed.reloadShown(),
    signed: true,
    waitsInMenu: false,
    copiedToast: '复制成功',
  });
  const { sharedDialog } = useStartJobs(actions.openDetails);
  const { checkUpdate, dialogs } = useAppUpdate();
  // The version is settled before the update check starts, while the news request runs beside them
  // and its answer isn't used. A new `checkUpdate` function would run all of this again.
  useEffect(() => {
    void HttpClient.get('cloudStoreCommon/cityNews', {});
    void settleVersion().then(checkUpdate);
  }, [checkUpdate]);

  return (
    <Screen bar={<HomeBar city={city} />}>
      <NewsCardList
        list={feed}
        actions={actions}
        nextPageAt="rest"
        onRefresh={reload}
        header={
          <>
            <Banners />
            <ServiceGrid />
            <DealsBox />
            <StarList stars={stars} />
          </>
        }
        pinned={<FeedOptions chosen={option} choose={setOption} />}
      />
      {sheets}
      {sharedDialog}
      {dialogs}
    </Screen>
  );
}
