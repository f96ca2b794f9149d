import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { Screen } from '@/widgets/kit/page/Screen';
import { Poster, PosterButton } from './Posters';
import { useNextStep } from './useNextStep';

export default function LogisticsBrokerHome({ params }: ScreenProps<'LogisticsBrokerHome'>) {
  const { mayEnrol, takeStep } = useNextStep('logistics', params.applyProgress);
  return (
    <Screen
      scroll
      foot={
        <PosterButton accent={accents.broker} onPress={takeStep}>
          {mayEnrol ? '立即报名' : '查看进度'}
        </PosterButton>
      }
    >
      <Poster name="img_yunyin_jingjiren_01" height={500} />
      <Poster name="img_yunyin_jingjiren_02" height={500} />
      <Poster name="img_yunyin_jingjiren_03" height={500} />
    </Screen>
  );
}
