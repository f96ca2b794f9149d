import { Pressable, StyleSheet } from 'react-native';

import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';
import { Poster, PosterButton } from './Posters';
import { useNextStep } from './useNextStep';

export default function RecruitmentOperationsPage({
  params,
}: ScreenProps<'RecruitmentOperationsPage'>) {
  const { mayEnrol, takeStep } = useNextStep('areaAgent', params.applyProgress);
  const step = mayEnrol ? '点击报名' : '查看进度';
  return (
    <Screen
      scroll
      foot={
        <PosterButton accent={accents.agent} onPress={takeStep}>
          {step}
        </PosterButton>
      }
    >
      <Poster name="img_yunyin_xianjidaili_01" height={527.2}>
        <Pressable role="link" hitSlop={12} onPress={takeStep}>
          <Text variant="small" bold color={accents.agent.main} style={mayEnrol && styles.link}>
            {step}
          </Text>
        </Pressable>
        {mayEnrol && (
          <Text variant="small" bold color="text">
            ，即可加入我们
          </Text>
        )}
      </Poster>
      <Poster name="img_yunyin_xianjidaili_02" height={667} />
      <Poster name="img_yunyin_xianjidaili_03" height={356} />
    </Screen>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
