/*
 * Shows a member's growth points, the distance to the next grade, and tasks that earn more. The
 * member's figures come from one hook, which also supplies the sign-in dialog's props while it is
 * open. A sign-in made in the dialog reloads those figures, so score, distance and grade bar move
 * together. If loading fails, only the grade card turns into a retry button and the rest of the
 * page stays.
 */
import { useEffect } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { Retry } from '@/widgets/kit/page/Retry';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { Card } from '../Card';
import { GradeBar } from './GradeBar';
import { isSignedToday } from './signInDays';
import { SignInModal } from './SignInModal';
import { TaskRow } from './TaskRow';
import { usePersonalCenter } from './usePersonalCenter';

export default function GradeCentre({ back }: ScreenProps<'GradeCentre'>) {
  const { open } = useNav();
  const { center, member, showSignIn, signIn } = usePersonalCenter();
  // Sent once when the page opens and its reply is not used: the task rows below are written out
  // in the code. The void keeps the promise from being returned as a cleanup.
  useEffect(() => void HttpClient.get('userPersonalCenter/userTask', {}), []);

  // On a day already signed the press does nothing, which matches the label 已签到 that the same
  // check puts on the button.
  const jumpToSignIn = () => {
    if (!isSignedToday(member?.lastSignDate)) showSignIn();
  };
  // The dialog hands over its new run length and time, but both are dropped here in favour of a
  // reload, because the grade figures can only come from the server.
  return (
    <Screen scroll statusBar="light">
      <ImageBackground source={pictures.bg_dengji_01} style={styles.top}>
        <ScreenBar
          title="等级中心"
          back={back}
          bold
          tint={colors.textOnAccent}
          style={styles.clear}
        />
        <Text color="white" bold style={[styles.inset, styles.score]}>
          {member?.signScore}{' '}
        </Text>
        <Text variant="body" color="white" style={styles.inset}>
          我的Kelvo值
        </Text>
      </ImageBackground>
      <Card style={styles.grades}>
        {center.state === 'failed' ? (
          <Retry onPress={center.reload} />
        ) : (
          <>
            <Text variant="body" center>
              距下级:{' '}
              <Text color="price" bold>
                {member?.levelUp}
              </Text>
              Kelvo值
            </Text>
            <GradeBar member={member} />
          </>
        )}
      </Card>
      <Card>
        <TaskRow
          listLeft="每日签到"
          listLeft2="每日签到领取Kelvo值"
          listRight={isSignedToday(member?.lastSignDate) ? '已签到' : '立即签到'}
          onClick={jumpToSignIn}
        />
      </Card>
      <Card title="成长任务">
        <TaskRow
          listLeft="完善资料"
          listLeft2="补全身份信息"
          listRight="补全信息"
          onClick={() => open('MyInformationPage')}
        />
      </Card>
      {signIn && <SignInModal {...signIn} changeContinueSign={() => void center.reload()} />}
    </Screen>
  );
}

/**
 * The header keeps the proportion 375 to 285, so a screen 750 wide gets one 570 high. The grade
 * card's negative top margin draws it up over the header's lower part.
 */
const styles = StyleSheet.create({
  top: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 285) / 375, backgroundColor: colors.price },
  clear: { backgroundColor: 'transparent' },
  inset: { marginLeft: scaleSize(36) },
  score: { marginTop: scaleSize(26), fontSize: setSpText(36), lineHeight: scaleSize(50) },
  grades: {
    justifyContent: 'center',
    gap: scaleSize(18),
    height: scaleSize(108),
    marginTop: scaleSize(-75),
    paddingHorizontal: space.edge,
  },
});
