/*
 * Builds the cards for social messages: a top line with a person or a heading and the time, and
 * below it whatever the caller nests. PostBox takes the post out of a message and hands it to
 * Quote, which draws it in the grey Subject box. No state is held; the message's own fields decide
 * what appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SocialMessage } from '@/api/personal/messages';
import { clip } from '@/core/format/clip';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Subject } from './NoticeCard';

type Props = {
  message: SocialMessage;
  /** In place of who did it. */
  heading?: string;
  children: ReactNode;
};

/** Who did something, and when, above what it was. */
export function SocialCard({ message, heading, children }: Props) {
  // A heading takes the place of both the avatar and the nickname. A missing avatar address
  // becomes '', since Picture is given a string either way.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        {!heading && <Picture uri={message.launchUserAvatar ?? ''} style={styles.avatar} />}
        <Text variant="body" bold numberOfLines={1} style={styles.name}>
          {heading ?? clip(message.launchUserNickName, 12)}
        </Text>
        <Text variant="note">{message.createTimeStr}</Text>
      </View>
      {children}
    </View>
  );
}

type QuoteProps = { author?: string; text: string; picture?: string };

export function Quote({ author, text, picture }: QuoteProps) {
  // Author and text share one Text, so the two-line limit counts them together. Without an author
  // the name and its colon are both left out.
  return (
    <Subject picture={picture}>
      <Text variant="small" color="faint" numberOfLines={2} style={styles.quote}>
        {author !== undefined && <Text color="link">{author}：</Text>}
        {text}
      </Text>
    </Subject>
  );
}

export function PostBox({ message }: { message: SocialMessage }) {
  const post = message.cloudStoreNewsSimpleDto;
  // A message may come without its post; then no box is drawn, instead of an empty one.
  if (!post) return null;
  return (
    <Quote
      author={post.newsUserNickName}
      text={post.newsContent}
      picture={post.newsMainPictureUrl}
    />
  );
}

/**
 * name takes the free width, which keeps the time at the right end of the line.
 */
const styles = StyleSheet.create({
  card: {
    gap: 9,
    marginTop: space.gap,
    padding: space.edge,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  avatar: {
    width: scaleSize(24),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: colors.page,
  },
  name: { flex: 1 },
  quote: { lineHeight: scaleSize(18) },
});
