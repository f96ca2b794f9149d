import { colors } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/** One of the pages that the platform keeps about itself. */
export function ServerPage({ aboutType, edge = 0 }: { aboutType: 0 | 1; edge?: number }) {
  const address = useLoaded(() => HttpClient.get('userPersonalCenter/getAboutUs', { aboutType }));
  return (
    <Screen scroll loaded={address} background={colors.surface} style={{ paddingHorizontal: edge }}>
      {(url) => url !== '' && <AutoHeightPage url={url} />}
    </Screen>
  );
}
