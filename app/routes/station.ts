import { bar, boldText, icon, redText, text, titled } from './headers';
import type { Routes } from './route';

export const stationRoutes = {
  ApplyServiceStationPage: { header: bar('申请使用服务站', 'flatBold') },
  ApplyServiceStationPageTwo: { header: bar('申请使用服务站', 'flatBold') },
  ServiceContract: { header: bar('服务合同', 'flatBold', { right: text('保存', 'switch') }) },
  ServiceStationEnter: { screen: () => import('../StationTabs') },
  StoreManagementPage: { header: bar('店铺管理', 'flatBold') },
  EditAnnouncementPage: {
    header: bar(titled('店铺公告'), 'flatBold', {
      left: 'switchLeft',
      right: boldText('完成', 'switchRight'),
    }),
  },
  EditBackgroundImgPage: {
    header: bar(titled(), 'flatBold', {
      left: 'switchLeft',
      right: boldText('更换', 'switchRight'),
    }),
  },
  SeeImgPage: { header: bar(titled(), 'flatBold') },
  CourierHomePage: { header: bar('合作快递', 'flat') },
  ManagementCourier: {
    header: bar('管理合作快递', 'flatBold', {
      left: 'switchLeft',
      right: redText('保存', 'switchRight'),
    }),
  },
  StaffHomePage: {
    header: bar('员工管理', 'flatBold', {
      right: icon('icon_fw_lishi', 'switchLeft'),
    }),
  },
  AddStaffPage: { header: bar('添加员工', 'flatBold') },
  OperationLogPage: { header: bar('操作日志', 'flatBold') },
  SmsUpPage: {
    header: bar('短信充值', 'flatBold', {
      right: icon('icon_fw_lishi', 'switchRight'),
    }),
  },
  UpCecordsPage: { header: bar('充值记录', 'flatBold') },
  DataHomePage: { header: bar('数据分析', 'flatBold') },
  MyCollectServicesPage: {
    header: bar('我的收藏', 'flat', {
      right: ({ text = '管理' }) => boldText(text, 'switchRight'),
    }),
  },
  LowPricePage: { header: bar('找低价', 'flatBold') },
  MyFootPrintPage: {
    header: bar('我的足迹', 'flat', { right: ({ text = '管理' }) => boldText(text, 'switch') }),
  },
  MySupplierPage: { header: bar('我的供应商', 'flatBold') },
  DiscountsPage: { header: bar('优惠券', 'flatBold') },
  InvitationPage: { header: bar('邀约', 'flatBold', { left: 'switchLeft' }) },
  AuditingPage: { header: bar(titled(), 'flat') },
} satisfies Partial<Routes>;
