/*
 * Lists the two payment codes of a driver and shows for each whether a picture has been uploaded.
 * Pressing a row with a picture opens the page that displays it, while pressing one without starts
 * an upload straight away. After a successful upload the codes are loaded again, which is what
 * changes the row's text and its press action.
 */
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { SettingCard } from './SettingCard';
import { usePayCodeUpload } from './usePayCodeUpload';

/**
 * `address` names the field of the loaded data that holds the picture, and `codeType` is also the
 * key by which the upload hook finds its request field. The literal types from `as const` let both
 * be checked.
 */
const rows = [
  { codeType: '微信', mark: 'icon_zhifu_weixin', address: 'wxPayCodeUrl' },
  { codeType: '支付宝', mark: 'icon_zhifu_bao', address: 'aliPayCodeUrl' },
] as const;

/** The two codes by which customers pay a driver for extras. */
export default function GatheringCodePage() {
  const { open } = useNav();
  const codes = useLoaded(() => HttpClient.get('driver/driverPaymentInfoInit', {}), {});
  // Stays an empty string until the data has arrived, or when it carries no id.
  const id = codes.data?.id ?? '';
  const [upload, sending] = usePayCodeUpload(id, codes.reload);

  return (
    <Screen loaded={codes}>
      {rows.map(({ codeType, mark, address }) => {
        // Undefined before loading ends, and an empty value counts as not uploaded too.
        const codeImg = codes.data?.[address];
        return (
          <SettingCard
            key={codeType}
            name={`${codeType}收款码`}
            before={<Image source={pictures[mark]} style={styles.mark} />}
            onPress={() =>
              codeImg ? open('WXCodePage', { codeType, codeImg, id }) : upload(codeType)
            }
          >
            <Text variant="body" color="faint">
              {codeImg ? '已上传' : '请上传'}
            </Text>
          </SettingCard>
        );
      })}
      {sending && <BusyCover />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  mark: { width: scaleSize(28), height: scaleSize(28), marginRight: 2 },
});
