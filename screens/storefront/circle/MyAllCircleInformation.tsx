/*
 * Lists the customer's own life posts, a page at a time, as rows that open the post's details when
 * pressed. The paged list does the asking: `load` fetches a page, `rows` takes the posts out of
 * the reply, and the function inside `PagedList` draws one of them.
 */
import { StyleSheet, View } from 'react-native';

import type { OwnLifePost } from '@/api/shopping/lifeCircle';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { Heading } from '../Heading';
import { openLifePost } from './openLifePost';
import { PictureRow } from './PictureRow';

/** What the customer has posted in any circle. */
export default function MyAllCircleInformation() {
  const nav = useNav();
  const list = usePagedList({
    // `page` is the whole request. No circle is named, which is why posts from different circles
    // come together and the row shows `post.name` as its note.
    load: (page) => HttpClient.get('station/browseMyLifeCircleNews', page),
    rows: (data) => data.browseLifeCircleNewDtoList,
    keyOf: ({ id }: OwnLifePost) => id,
  });
  return (
    <Screen background={colors.surface}>
      <View style={styles.band}>
        <Heading>我的最近动态</Heading>
      </View>
      <PagedList list={list} empty={{ img: 'img_no_content', content: '' }}>
        {(post) => (
          <PictureRow
            picture={post.cloudStorePictureInfoDtoList?.[0]?.pictureUrl}
            title={post.newsContent}
            titleLines={2}
            note={post.name}
            onPress={() => openLifePost(nav, post.id)}
          />
        )}
      </PagedList>
    </Screen>
  );
}

const styles = StyleSheet.create({ band: { paddingBottom: 4, backgroundColor: colors.page } });
