import { applyStates } from '@/api/common/applications';
import type { DriverApplication, RiderApplication } from '@/api/delivery/providerApplications';
import { applyProgresses } from '@/api/enterprise/agents';
import { roleTileIds, type RoleTile } from '@/api/personal/personalCenter';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ensureDeviceId } from '@/core/net/signIn';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { enterAgency, enterStation } from '@/widgets/roles/enterRole';

/** Leads into a role's work, or to where the person's application for it stands. */
export async function enterRole(nav: Nav, { id, isOwn }: Pick<RoleTile, 'id' | 'isOwn'>) {
  switch (Number(id)) {
    case roleTileIds.station:
      return isOwn === 1 ? nav.open('ServiceStationEnter') : enterStation(nav, forgetApplication);
    case roleTileIds.landlord:
      await Promise.all(listingDrafts.map(DeviceStorage.delete));
      return nav.open('HousingResourcePage');
    case roleTileIds.rider:
      return enterAsProvider(nav, rider);
    case roleTileIds.driver:
      return enterAsProvider(nav, driver);
    case roleTileIds.agent:
      return enterAgency(nav);
    case roleTileIds.broker:
      return enterBrokerage(nav);
    default:
      return ToastComponent.show('此功能暂未开放，敬请期待哦～');
  }
}

const forgetApplication = (state: number) =>
  state === 4 || state === 5
    ? DeviceStorage.deleteAlls()
    : DeviceStorage.delete('serviceStationData');

const listingDrafts = [
  'uploadIdentityCard',
  'uploadTitledeed',
  'uploadAttorneyPower',
  'addHouse1',
  'addHouse2',
  'selectStationData',
];

const rider = {
  title: '申请使用跑腿',
  init: 'apply/riderApplyInit',
  stateField: 'applyState',
  form: 'ApplyErrandPage',
  summary: 'rider/riderSummaryInfo',
  source: 'e_d',
} as const;

const driver = {
  title: '申请使用同城快送',
  init: 'apply/deliveryApplyInit',
  stateField: 'recordState',
  form: 'ApplyFastSend',
  summary: 'driver/driverSummaryInfo',
  source: 'f_d',
} as const;

async function enterAsProvider(nav: Nav, { title, source, ...role }: typeof rider | typeof driver) {
  // The order hall reports positions under this id.
  await ensureDeviceId();
  const reply = await HttpClient.get(role.init, {});
  if (reply.state !== 200) return;
  const data: RiderApplication & DriverApplication = reply.data;
  const state = data[role.stateField];
  if (state === undefined || state === null) return nav.open(role.form, { data });
  switch (Number(state)) {
    case applyStates.draft:
    case applyStates.pending:
      return nav.open('AuditingPage', { title, status: '审核中' });
    case applyStates.approved: {
      const summary = await HttpClient.get(role.summary, {});
      if (summary.state === 200) nav.open('FastSendOrderList', { data: summary.data, source });
      return;
    }
    case applyStates.refused: {
      const approvalRecommend = data.approvalRecommend ?? '';
      return nav.open('AuditingPage', { title, status: '审核失败', data, approvalRecommend });
    }
  }
}

async function enterBrokerage(nav: Nav) {
  const reply = await HttpClient.get('apply/logisticsBrokerApplyProgress', {});
  if (reply.state !== 200) return;
  const { applyProgress } = reply.data;
  if (Number(applyProgress) === applyProgresses.lastApproved) nav.open('LogisticsIncomePage');
  else nav.open('LogisticsBrokerHome', { applyProgress });
}
