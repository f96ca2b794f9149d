import { accents } from '@/core/look/theme';
import type { RootParamList } from '@/core/navigation';
import type { Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { saveVehiclePictures } from '@/core/storage/vehiclePictures';

type Params = RootParamList['AuditingPage'];

export type Kind = {
  background: string;
  color: string;
  waiting: string;
  refused: string;
  /** Left out: the kind's own colour. */
  remarkColor?: string;
  again: string;
  /** Back into the form. */
  resubmit?: (nav: Nav, params: Params, close: () => void) => unknown;
  /** Reviewed twice: the opener words message and button. */
  staged?: { button: [from: string, to: string]; home: (nav: Nav) => void };
};

const anyKind: Kind = {
  background: '#FcFcFc',
  color: accents.freight.main,
  waiting: '您的资料已成功提交，正在审核',
  refused: '很抱歉，您的认证未通过审核',
  again: '重新提交',
};

const desk = { background: '#F5F5F5', color: accents.errand.main };

const kinds = {
  申请使用服务站: {
    ...desk,
    resubmit: (nav, { serviceStationData }) =>
      nav.open('ApplyServiceStationPage', { serviceStationData }),
  },
  申请使用跑腿: { ...desk, resubmit: (nav, { data }) => nav.open('ApplyErrandPage', { data }) },
  申请使用同城快送: { resubmit: (nav, { data }) => nav.open('ApplyFastSend', { data }) },
  车辆审核: {
    waiting: '您的车辆信息已成功提交，正在审核',
    refused: '车辆信息审核不通过，请重新编辑后提交',
    remarkColor: 'faint',
    again: '重新编辑',
    async resubmit(nav, { id }, closeReview) {
      const reply = await HttpClient.get('vehicle/info/editVehicleInfoInit', { id });
      if (reply.state !== 200 || !nav.isInFront()) return;
      await saveVehiclePictures(reply.data);
      nav.push('AddVehiclePage', { data: reply.data, title: '编辑车辆', closeReview });
    },
  },
  房屋认证: {
    color: accents.renting.main,
    resubmit: (nav, { houseId }) => nav.open('AddHousingResourcePage', { houseId }),
  },
  申请企业认证: {
    async resubmit(nav) {
      const reply = await HttpClient.get('apply/deliveryEnterpriseApplyInit', {});
      if (reply.state === 200) nav.open('ApplyCompanyPage', { data: reply.data });
    },
  },
  县级代理: {
    staged: {
      button: [accents.agent.main, accents.agent.main],
      home: (nav) => nav.open('RecruitmentOperationsPage'),
    },
  },
  物流经纪人: {
    staged: { button: ['#39CEFF', '#2463FF'], home: (nav) => nav.open('LogisticsBrokerHome') },
  },
} satisfies Record<ApplicationKind, Partial<Kind>>;

type ApplicationKind =
  | '申请使用服务站'
  | '申请使用跑腿'
  | '申请使用同城快送'
  | '车辆审核'
  | '房屋认证'
  | '申请企业认证'
  | '县级代理'
  | '物流经纪人';

const isKnown = (title: string): title is ApplicationKind => Object.hasOwn(kinds, title);

export const kindOf = (title = ''): Kind => ({ ...anyKind, ...(isKnown(title) && kinds[title]) });
