import { applyStates } from '@/api/common/applications';
import { applyProgresses } from '@/api/enterprise/agents';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DeviceStorage } from '@/core/storage/DeviceStorage';

/** Leads to where the person's application for a station stands: its form, its review, or the station. */
export async function enterStation(nav: Nav, onRefused?: (state: number) => Promise<void>) {
  const reply = await HttpClient.get('apply/serviceStationApplyInit', {}, { signed: false });
  if (reply.state !== 200) return onRefused?.(reply.state);
  const serviceStationData = reply.data;
  // The server's codes may come as texts.
  const applyState = parseInt(String(serviceStationData.applyState), 10);
  const approvalRecommend = serviceStationData.approvalRecommend ?? '';
  const title = '申请使用服务站';
  if (applyState === applyStates.approved) return nav.open('ServiceStationEnter');
  if (applyState === applyStates.refused)
    return nav.open('AuditingPage', {
      title,
      status: '审核失败',
      serviceStationData,
      approvalRecommend,
    });
  if (applyState !== applyStates.draft && applyState !== applyStates.pending) return;
  if (Number(serviceStationData.continueSubmit) !== 1)
    return nav.open('AuditingPage', { title, status: '审核中' });
  await DeviceStorage.delete('serviceStationData');
  nav.open('ApplyServiceStationPage', { title, serviceStationData });
}

/** Leads an agent to the income, and everyone else to the recruitment. */
export async function enterAgency(nav: Nav) {
  const reply = await HttpClient.get('apply/areaAgentApplyProgress', {});
  if (reply.state !== 200) return;
  const { applyProgress } = reply.data;
  if (Number(applyProgress) === applyProgresses.lastApproved) nav.open('IncomeInformationPage');
  else nav.open('RecruitmentOperationsPage', { applyProgress });
}
