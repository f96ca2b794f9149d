import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { fieldsOf } from '@/core/format/dates';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { openAgreement } from '@/core/navigation/openAgreement';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { settings } from '@/core/settings';
import { hotUpdate } from '@/platform/hotUpdate';
import { MenuRow, RowGroup } from '@/widgets/kit/lists/MenuRows';
import { Screen } from '@/widgets/kit/page/Screen';
import { findUpdate, useAppUpdate } from '@/widgets/update/useAppUpdate';
import { settleVersion } from '@/widgets/update/versions';

const platformAgreements = 3;

export default function AboutUsPage() {
  const nav = useNav();
  const [year] = useState(() => fieldsOf(now()).year);
  const [version, setVersion] = useState(hotUpdate.packageVersion);
  const [outdated, setOutdated] = useState(false);
  const { checkUpdate, dialogs } = useAppUpdate();
  const [check] = useSubmit(checkUpdate);
  useEffect(() => {
    void settleVersion().then(setVersion);
    void findUpdate().then((found) => setOutdated(found !== undefined));
    void HttpClient.get('userPersonalCenter/getAboutUs', { aboutType: 0 });
  }, []);

  return (
    <Screen scroll>
      <RowGroup>
        <MenuRow textTitle="公司介绍" click={() => nav.open('CompanyIntroduction')} />
        <MenuRow
          textTitle="《Tavimo平台协议》"
          click={() => openAgreement(nav, platformAgreements, 0)}
        />
        <MenuRow
          textTitle="《Tavimo平台隐私协议》"
          click={() => openAgreement(nav, platformAgreements, 1)}
        />
      </RowGroup>
      <RowGroup>
        <MenuRow textTitle="意见反馈" click={() => nav.open('FeedbackPage')} />
      </RowGroup>
      <RowGroup>
        <MenuRow textTitle="版本号" rightText={`V${version}`} />
        <MenuRow
          textTitle="检查更新"
          rightText={outdated ? '点击更新' : '当前已是最新版本'}
          isRightIcon={outdated}
          opacity={outdated ? undefined : 1}
          click={check}
        />
      </RowGroup>
      <View style={styles.rights}>
        <Image source={pictures.icon_wo_logo} style={styles.logo} />
        <Text variant="note">Copyright © {year}</Text>
        <Text variant="note">{settings.ownerName} 版权所有</Text>
      </View>
      {dialogs}
    </Screen>
  );
}

const styles = StyleSheet.create({
  rights: { alignItems: 'center', gap: 3, marginTop: 'auto', paddingVertical: scaleSize(28) },
  logo: { width: scaleSize(90), height: scaleSize(72), marginBottom: scaleSize(8) },
});
