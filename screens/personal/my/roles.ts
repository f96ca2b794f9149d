import type { RoleTile } from '@/api/personal/personalCenter';
import type { DriverApplication, RiderApplication } from '@/api/delivery/providerApplications';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ensureDeviceId } from '@/core/net/signIn';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { enterAgency, enterStation } from '@/widgets/roles/enterRole';

/** Leads into a role's work, or to where the person's application for it stands. */
export async function enterRole(nav: Nav, { id, isOwn }: Pick<RoleTile, 'id' | 'isOwn'>) {
  switch (Number(id)) {
    case 1:
      return isOwn === 1 ? nav.open('ServiceStationEnter') : enterStation(nav, forgetApplication);
    case 2:
      await Promise.all(listingDrafts.map(DeviceStorage.delete));
      return nav.open('HousingResourcePage');
    case 3:
      return enterAsProvider(nav, rider);
    case 4:
      return enterAsProvider(nav, driver);
    case 5:
      return enterAgency(nav);
    case 6:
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
    case 0:
    case 1:
      return nav.open('AuditingPage', { title, status: '审核中' });
    case 3: {
      const summary = await HttpClient.get(role.summary, {});
      if (summary.state === 200) nav.open('FastSendOrderList', { data: summary.data, source });
      return;
    }
    case 4: {
      const approvalRecommend = data.approvalRecommend ?? '';
      return nav.open('AuditingPage', { title, status: '审核失败', data, approvalRecommend });
    }
  }
}

async function enterBrokerage(nav: Nav) {
  const reply = await HttpClient.get('apply/logisticsBrokerApplyProgress', {});
  if (reply.state !== 200) return;
  const { applyProgress } = reply.data;
  if (Number(applyProgress) === 5) nav.open('LogisticsIncomePage');
  else nav.open('LogisticsBrokerHome', { applyProgress });
}
