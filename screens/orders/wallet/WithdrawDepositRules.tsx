import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { Screen } from '@/widgets/kit/page/Screen';

export default function WithdrawDepositRules({ params }: ScreenProps<'WithdrawDepositRules'>) {
  const url = params.withdrawalRulesUrl;
  return (
    <Screen scroll background={colors.surface} style={{ paddingHorizontal: space.edge }}>
      {!!url && <AutoHeightPage url={url} spinner />}
    </Screen>
  );
}
