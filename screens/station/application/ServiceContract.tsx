/*
 * Shows how the service contract is to be signed, offers the template and a sealed sample for
 * download, and takes a picture of the signed one. Picking holds the scan in state; the header's
 * `switch` action saves it through `signedContract`, tells the opener to read it and goes back.
 * Leaving without saving therefore keeps the stored scan as it was.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { saveFile } from '@/platform/saveFile';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Retry } from '@/widgets/kit/page/Retry';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { Card, FormFrame } from './FormFrame';
import { signedContract } from './signedContract';

/** How to sign the service contract, and where its scan is handed in. */
export default function ServiceContract({ params, back }: ScreenProps<'ServiceContract'>) {
  const { data, missed, reload } = useLoaded(() =>
    HttpClient.get('apply/serviceStationApplyInit', {}),
  );
  const [scan, setScan] = useState('');
  // Reading is asynchronous, so a scan may be picked before it finishes. The updater keeps a
  // picked scan and takes the saved one only while the state is still empty.
  useEffect(() => {
    void signedContract.read().then((saved) => setScan((picked) => picked || (saved ?? '')));
  }, []);

  // An empty result, with nothing picked, leaves the earlier scan in place.
  const [pick] = useSubmit(async () => {
    const [picked] = await pickPictures({ crop: { width: 300, height: 400 } });
    if (picked) setScan(picked);
  });

  // The order matters: `refresh` reads the scan back from `signedContract`, so it must come after
  // the save has finished. A rejected save is turned into false, which shows a message and keeps
  // the screen open with the scan still in state. `refresh` is optional, so the screen also works
  // without an opener that listens.
  const [switchView] = useSubmit(async () => {
    if (!scan) return ToastComponent.show('请上传服务合同');
    const saved = await signedContract.save(scan).then(
      () => true,
      () => false,
    );
    if (!saved) return ToastComponent.show('保存失败，请清理存储空间后重试');
    params.refresh?.();
    return back();
  });
  useHeaderActions({ switch: switchView });

  return (
    <FormFrame button="上传已盖章的合同扫描件或照片" onSubmit={pick}>
      <Card>
        {missed && <Retry onPress={reload} />}
        <Text variant="body" style={styles.usage}>
          {data?.usageMethod}
        </Text>
        <View style={styles.links}>
          <Download label="下载电子合同" name="电子合同" address={data?.serviceContractTplUrl} />
          <Download
            label="查看盖章示例"
            name="盖章示例"
            address={data?.serviceContractTplWithSealUrl}
          />
        </View>
      </Card>
    </FormFrame>
  );
}

/**
 * Until the contract details have loaded there is no `address`, and a press does nothing. The file
 * is saved under the fixed `name` with `.pdf` added, for example 电子合同.pdf.
 */
function Download({ label, name, address }: { label: string; name: string; address?: string }) {
  return (
    <DebouncedTouchable
      style={styles.link}
      Click={() => address && saveFile(address, `${name}.pdf`)}
    >
      <Text variant="body" color={accents.errand.main}>
        {label}
      </Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  usage: { paddingTop: scaleSize(14), lineHeight: scaleSize(24) },
  links: { flexDirection: 'row', justifyContent: 'space-evenly' },
  link: { paddingVertical: scaleSize(18) },
});
