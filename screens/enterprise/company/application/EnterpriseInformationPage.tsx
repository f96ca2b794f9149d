/*
 * Shows a company's certification record for reading. The fetched record goes through formOf,
 * which fills absent fields with empty strings, so the rows can be drawn before a reply has come.
 * Text facts are laid out on the page itself, while the two picture rows open the upload screens
 * with editing turned off.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ChoiceRow, Section } from '@/widgets/freight/FormSection';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { formOf, identityCardOf } from './companyForm';

export default function EnterpriseInformationPage() {
  const { open } = useNav();
  const record = useLoaded(() => HttpClient.get('apply/deliveryEnterpriseApplyInit', {}), {});
  // The pictures are split off because they are handed to other screens, while the rest is shown
  // here as text.
  const { papers, ...company } = formOf(record.data);
  // No refresh callback goes along, since a page that cannot save has nothing to hand back. With
  // editable false the licence page also leaves out its save action.
  const showLicence = () =>
    open('UploadBusinessLicense', {
      data: { businessLicenseCode: papers.businessLicenseCode },
      editable: false,
    });
  // The identity card page takes its pictures under other names, so the papers are mapped first.
  const showIdentityCard = () =>
    open('UploadIdentityCard', { data: identityCardOf(papers), source: 2, editable: false });

  return (
    <Screen scroll fills={record} onRefresh={record.reload}>
      <Section title="企业信息">
        <Fact title="企业名称" value={company.enterpriseName} />
        <Fact title="法人" value={company.legalPersonName} />
        <Fact title="联系方式" value={company.contactPhone} />
        <Fact title="物流经纪人" value={company.brokerName} />
        <Fact title="所在地区" value={company.region.site} />
        <Fact title="详细地址" value={company.detailAddress} />
      </Section>
      <Section title="证件信息">
        <ChoiceRow title="营业执照" placeholder="查看" onPress={showLicence} />
        <ChoiceRow title="身份证" placeholder="查看" onPress={showIdentityCard} />
      </Section>
    </Screen>
  );
}

/** Unlike a form's row, it shows a long value whole. */
const Fact = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.fact}>
    <Text variant="body">{title}</Text>
    <Text variant="body" selectable style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * The value takes the width its title leaves and may wrap. A minimum height, not a fixed one, lets
 * the row grow with it.
 */
const styles = StyleSheet.create({
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    minHeight: scaleSize(48),
    paddingVertical: space.gap,
  },
  value: { flex: 1, textAlign: 'right' },
});
