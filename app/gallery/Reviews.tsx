/*
 * Offers a button for each overlay in a table and, below the buttons, the same review on three
 * cards that differ in their source. The name of the open overlay is the screen's one piece of
 * state. Its table entry is called during render with a close function that clears this name,
 * which takes the overlay away.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ReplyBar } from '@/widgets/post/comments/ReplyBar';
import { ShareCodeCopyDialog } from '@/widgets/post/sharing/ShareCodeCopyDialog';
import { ReviewCard } from '@/widgets/product/reviews/ReviewCard';

const review = {
  buyerNickName: '爱笑的小橘子爱吃橘子',
  starLevel: 9,
  createTimeStr: '2026-05-01',
  commentDetail:
    '非常新鲜，分量也足，家里老人孩子都爱吃，已经是第三次回购了，下次还来，也推荐给了同事。',
  commentPictureUrlList: ['', '', '', '', ''],
  appendCommentSimpleDtoList: [{ createTimeStr: '8', commentDetail: '又回购了一次，品质稳定。' }],
  buyProductAttribute: '5斤装',
  agreeState: 1,
  agreeNumber: 128,
  replyNumber: 3,
  newestReply: '感谢您的支持，我们会继续努力，期待您再次光临！',
  operationType: 0,
  selfState: 1,
  serviceTimeDesc: '30分钟',
};

/**
 * Functions rather than elements, because close exists only inside the component, and so that an
 * overlay is built just while its name is open.
 */
const sheets: Record<string, (close: () => void) => ReactNode> = {
  操作菜单: (close) => (
    <ActionMenu
      actions={[
        { icon: 'icon_dianzan', label: '已点赞', color: colors.price, press: close },
        { icon: 'jubao1', label: '举报', press: close },
      ]}
      onClose={close}
    />
  ),
  // Reply needs state of its own, so it is a component. A hook called straight in this function
  // would run only while the sheet is open and break React's order of hooks.
  回复: (close) => <Reply close={close} />,
  分享口令: (close) => (
    <ShareCodeCopyDialog shareCode={`${review.commentDetail} hi:/tvqABC`} clickExit={close} />
  ),
};

function Reply({ close }: { close: () => void }) {
  const [text, setText] = useState('');
  const send = async (said: string) => {
    // Stands in for a request that takes 1.5 seconds. The bar stays up meanwhile, since close
    // comes after the toast.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    ToastComponent.show(said);
    close();
  };
  return <ReplyBar text={text} onChangeText={setText} send={send} onClose={close} />;
}

export default function Reviews() {
  const [open, setOpen] = useState<string>();
  return (
    <ScrollView>
      {Object.keys(sheets).map((name) => (
        <GradientButton key={name} formbtnStyle={styles.button} click={() => setOpen(name)}>
          {name}
        </GradientButton>
      ))}
      {(['A_E', 'P_D', 'serviceStation'] as const).map((source) => (
        <ReviewCard key={source} item={review} source={source} evaluateNavStyle={styles.card} />
      ))}
      <Text style={styles.end}>完</Text>
      {open && sheets[open]?.(() => setOpen(undefined))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 10 },
  card: { marginTop: 10 },
  end: { padding: 20, fontSize: type.note, color: colors.textFaint, textAlign: 'center' },
});
