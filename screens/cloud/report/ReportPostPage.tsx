/*
 * Hands ReportForm a body taken from the route parameters, plus a heading that names the writer
 * and quotes the reported text on a single line.
 */
import { StyleSheet, View } from 'react-native';

import { singleBlanks } from '@/core/input/inputRules';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { ReportForm } from '@/widgets/report/ReportForm';

/** Reports what someone wrote: a post, a comment, a review or a reply to one. */
export default function ReportPostPage({ params, back }: ScreenProps<'ReportPostPage'>) {
  // Apart from the nickname, which is used in the heading alone, these go into the body under
  // their own names, while newsId is sent as sourceId.
  const { newsUserNickName, receiverId, receiverRole, reportModule, senderRole } = params;
  // A source of 'evaluate' words the heading as a comment; any other value, or none, words it as a
  // post.
  return (
    <ReportForm
      typesFrom="code/cloudStoreNewsReport"
      body={{ receiverId, receiverRole, reportModule, senderRole, sourceId: params.newsId }}
      heading={
        <>
          <Text variant="label">
            投诉<Text color="link">{newsUserNickName}</Text>
            {params.source === 'evaluate' ? '的评论' : '的帖子'}
          </Text>
          <View style={styles.quote}>
            <Text variant="body" color="soft" numberOfLines={1}>
              {newsUserNickName}：{params.newsContent}
            </Text>
          </View>
        </>
      }
      reasonRule={singleBlanks}
      back={back}
    />
  );
}

const styles = StyleSheet.create({
  quote: { padding: space.edge, borderRadius: 4, backgroundColor: colors.page },
});
