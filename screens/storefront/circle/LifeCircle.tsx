import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { DataOf, Reply } from '@/api';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Heading } from '../Heading';
import { findPhonePlace, nothingNearby, readChosenPlace } from '../servicePlace';
import { openLifePost } from './openLifePost';
import { PictureRow } from './PictureRow';

async function load(): Promise<Reply<DataOf<'station/initServiceStationLifeCircleHomePage'>>> {
  const place = (await readChosenPlace()) ?? (await findPhonePlace());
  if (!place) return nothingNearby;
  const { latitude, longitude } = place;
  return HttpClient.get('station/initServiceStationLifeCircleHomePage', {
    latitude,
    longitude,
  });
}

const nothing = (
  <EmptyStateView img="img_no_content" content="" style={{ marginVertical: space.edge }} />
);

/** The circles nearby, and what the customer has posted lately. */
export default function LifeCircle() {
  const nav = useNav();
  const home = useLoaded(load, {});
  const circles = home.data?.serviceStationLifeCircleList ?? [];
  const posts = home.data?.browseLifeCircleNewDtoList ?? [];
  return (
    <Screen scroll loaded={home} background={colors.surface} onRefresh={home.reload}>
      <Heading>附近的生活圈</Heading>
      {circles.map(({ serviceStationId = '', serviceStationLifeCircleId = '', ...circle }) => (
        <PictureRow
          key={serviceStationLifeCircleId}
          picture={circle.serviceStationLifeCircleIcon}
          title={circle.serviceStationLifeCircleName}
          note={circle.serviceStationLifeCircleNotice}
          onPress={() =>
            nav.open('ACertainCircleOfLife', { serviceStationLifeCircleId, serviceStationId })
          }
        />
      ))}
      {circles.length === 0 && nothing}

      <View style={styles.heading}>
        <Heading>我的最近动态</Heading>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.all}
          onPress={() => nav.open('myAllCircleInformation')}
        >
          <Text variant="small" color="faint">
            全部动态
          </Text>
          <IconFont name="right_icon" size={scaleSize(9)} color={colors.textFaint} />
        </TouchableOpacity>
      </View>
      {posts.map((post) => (
        <PictureRow
          key={post.newsId}
          picture={post.lifeCircleNewPicture}
          size={80}
          title={post.lifeCircleNewContent}
          note={post.lifeCircleName}
          onPress={() => openLifePost(nav, post.newsId)}
        />
      ))}
      {posts.length === 0 && nothing}
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 8,
    paddingHorizontal: space.edge,
  },
});
