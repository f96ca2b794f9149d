import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { callPhone } from '@/platform/callPhone';
import { Screen } from '@/widgets/kit/page/Screen';
import { Poster, PosterButton } from './Posters';

export default function SupplierRecruitment({ params }: ScreenProps<'SupplierRecruitment'>) {
  const onContactUs = () => {
    if (params.number) callPhone(params.number);
  };
  return (
    <Screen
      scroll
      foot={
        <PosterButton large accent={accents.customer} onPress={onContactUs}>
          联系我们
        </PosterButton>
      }
    >
      <Poster name="img_zhaomu_01" height={404} />
      <Poster name="img_zhaomu_02" height={465} />
    </Screen>
  );
}
