/*
 * Shows the circle's settings as rows and leads on to the pages that edit or display them. One
 * request on opening supplies the name, background and notice, and the rows pass these on as route
 * parameters, so the edit pages start from the current values.
 */
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { SettingsRow } from '@/widgets/kit/lists/SettingsRow';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Heading } from '../Heading';

/**
 * Each entry is handed over whole as route parameters: `typeContent` selects the figures there,
 * and `title` is also the row's text and key.
 */
const statistics = [
  { typeContent: 0, title: '用户活跃人数统计' },
  { typeContent: 1, title: '用户发帖数统计' },
] as const;

/**
 * Spread into the rows that can be pressed. The name row takes just the height, since it has no
 * arrow and leads nowhere.
 */
const leadsOn = { height: 48, isRightIcon: true };

/** Where the keeper looks after the station's circle. */
export default function LifeCircleHomePage() {
  const { open } = useNav();
  const circle = useLoaded(() =>
    HttpClient.get('station/serviceStationLifeCircleInfo', { browseType: 1 }),
  );
  // Before the reply there is no data, and the empty object lets every field come out undefined.
  const {
    serviceStationLifeCircleId,
    serviceStationLifeCircleName: name,
    serviceStationLifeCircleBackground: background,
    serviceStationLifeCircleNotice: notice,
  } = circle.data ?? {};
  // Common to both edit pages; the id comes from the reply, not from the route's parameters.
  const editing = { serviceStationLifeCircleId, source: 'life' } as const;
  return (
    <Screen scroll loaded={circle} background={colors.surface}>
      <Heading>生活圈信息</Heading>
      <SettingsRow height={leadsOn.height} textTitle="生活圈名称" rightText={name} />
      <SettingsRow
        {...leadsOn}
        textTitle="背景图"
        rightText={background ? '查看' : '去设置'}
        click={() =>
          open('EditBackgroundImgPage', {
            ...editing,
            imgUrl: background,
            param: 'serviceStationLifeCircleBackground',
            title: '生活圈背景图',
          })
        }
      />
      <SettingsRow
        {...leadsOn}
        textTitle="生活圈公告"
        rightText={notice ? '已设置' : '去设置'}
        click={() =>
          open('EditAnnouncementPage', { ...editing, noticeContent: notice, title: '设置公告' })
        }
      />
      <SettingsRow
        {...leadsOn}
        textTitle="生活圈动态管理"
        click={() => open('DynamicManagement', { serviceStationLifeCircleId })}
      />
      {statistics.map((kind) => (
        <SettingsRow
          {...leadsOn}
          key={kind.title}
          textTitle={kind.title}
          click={() => open('StatisticsActivePersons', kind)}
        />
      ))}
    </Screen>
  );
}
