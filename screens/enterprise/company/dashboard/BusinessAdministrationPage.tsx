/*
 * Builds the company's management page from two separate loads: the overview, which fills the
 * header, bill card and settings, and the monthly vehicle analysis. Pulling to refresh reloads the
 * overview only; the analysis changes through its own retry or the month picker. The picker and
 * the QR code dialog are siblings of the scrolling screen, so they do not depend on its content
 * being drawn, and the page links them to the cards through a ref and a flag.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CompanyOverview } from '@/api/enterprise/companyBills';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, tint } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';
import { changeBroker } from '../broker/changeBroker';
import { blue } from '../look';
import { AnalysisCard, thisMonth, useAnalysis } from './AnalysisCard';
import { BillCard } from './BillCard';
import { Card } from './Card';
import { QrCodeDialog } from './QrCodeDialog';

export default function BusinessAdministrationPage() {
  const { open, push } = useNav();
  const overview = useLoaded(() =>
    HttpClient.get('delivery/common/deliveryEnterpriseManageInit', {}),
  );
  const [analysis, showMonth] = useAnalysis();
  // The picker is opened by calling show on this handle, and the chosen month goes straight to
  // showMonth, which loads it.
  const months = useRef<DialogHandle>(null);
  const [showsCode, setShowsCode] = useState(false);
  // Read from the loaded data because the dialog is rendered outside the callback that receives
  // company. Without an address a tap on the entry leaves the flag false, and the render check
  // also hides an open dialog if a later load brings no address.
  const codeUrl = overview.data?.enterpriseQrCodeUrl;

  // Opens the current broker's page, or the selection page when the company has none. An id of 0
  // or '0' counts as none. The number is used only for that test; the page receives the string, so
  // a long id that arrives as text is not rounded.
  function openBroker(company: CompanyOverview) {
    const id = String(company.logisticsBrokerId);
    if (Number(id) !== 0) {
      return push('LogisticsBrokerPage', { title: '企业物流经纪人', id, brokerManage: true });
    }
    open('SelectBrokerPage', {
      async refresh(chosenId) {
        // Runs when the selection page calls back with a choice. A falsy result leaves the
        // overview as it was; otherwise the new id is put into a copy of company, so the next tap
        // leads to the broker's page without a reload.
        const logisticsBrokerId = await changeBroker(chosenId);
        if (logisticsBrokerId) overview.setData({ ...company, logisticsBrokerId });
      },
    });
  }

  return (
    <>
      <Screen scroll loaded={overview} onRefresh={overview.reload} style={styles.page}>
        {(company) => (
          <>
            <View style={styles.band}>
              <DebouncedTouchable
                style={styles.name}
                Click={() => open('EnterpriseInformationPage')}
              >
                <Text variant="large" color="white" bold numberOfLines={1} style={styles.shrinks}>
                  {company.enterpriseName}
                </Text>
                <IconFont name="right_icon" size={scaleSize(10)} color={colors.textOnAccent} />
              </DebouncedTouchable>
            </View>
            <BillCard summary={company.deliveryEnterpriseBillSummaryDto} />
            <Card title="企业设置">
              <View style={styles.entries}>
                <Entry icon="erweima1" name="企业二维码" onPress={() => setShowsCode(!!codeUrl)} />
                <Entry
                  icon="icon_ren"
                  name="员工管理"
                  onPress={() => open('StaffManagementPage')}
                />
                <Entry icon="icon_wo_jjr" name="物流经纪人" onPress={() => openBroker(company)} />
              </View>
            </Card>
            <AnalysisCard analysis={analysis} pickMonth={() => months.current?.show()} />
          </>
        )}
      </Screen>
      <MonthPicker ref={months} accent={blue} month={thisMonth()} onPick={showMonth} />
      {showsCode && !!codeUrl && (
        <QrCodeDialog address={codeUrl} onClose={() => setShowsCode(false)} />
      )}
    </>
  );
}

const Entry = ({ icon, name, onPress }: { icon: IconName; name: string; onPress: () => void }) => (
  <DebouncedTouchable style={styles.entry} Click={onPress}>
    <View style={styles.disc}>
      <IconFont name={icon} size={scaleSize(20)} color={blue} />
    </View>
    <Text variant="small" color="text">
      {name}
    </Text>
  </DebouncedTouchable>
);

/** How far the first card lies over the band. */
const overlap = scaleSize(56);

/**
 * The band's negative margin pulls the next card up over its coloured bottom padding. With an
 * overlap of 56 and a gap of 10 the margin is -66, which leaves 56 of overlap in a column that
 * spaces its children by 10. In name, shrinks lets a long company name be cut off rather than push
 * the arrow out, and the disc's radius must stay half its side to remain round.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: space.edge },
  band: { marginBottom: -overlap - space.gap, paddingBottom: overlap, backgroundColor: blue },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: scaleSize(16) },
  shrinks: { flexShrink: 1 },
  entries: { flexDirection: 'row', paddingBottom: scaleSize(16) },
  entry: { flex: 1, alignItems: 'center', gap: 8 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(44),
    height: scaleSize(44),
    borderRadius: scaleSize(22),
    backgroundColor: tint(blue),
  },
});
