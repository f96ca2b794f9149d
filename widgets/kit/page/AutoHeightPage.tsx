import { useState } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/core/look/theme';
import { WebPage } from '@/platform/webPage';

const highest = 100_000;

type Props = {
  url: string;
  /** Shows a spinner until the page has loaded or told its height. */
  spinner?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A framed page as high as it says it is: it posts its height, and isn't seen before. */
export function AutoHeightPage({ url, spinner = false, style }: Props) {
  const [told, setTold] = useState({ url, height: 0 });
  const [loaded, setLoaded] = useState<string>();
  const height = told.url === url ? told.height : 0;
  return (
    <>
      {spinner && height === 0 && loaded !== url && <ActivityIndicator color={colors.textFaint} />}
      <WebPage
        url={url}
        onMessage={(text) => {
          const next = Number(text);
          if (next > 0 && next <= highest) setTold({ url, height: next });
        }}
        onLoad={() => setLoaded(url)}
        style={[style, { height }]}
      />
    </>
  );
}
