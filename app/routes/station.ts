/*
 * Maps the service station's routes to screens imported on demand: applying for a station, its
 * store, couriers, staff, text messages, figures, and its side as a buyer. The builders from
 * headers supply the buttons, whose actions are plain names such as switchRight. The name of an
 * action doesn't fix the side it stands on, so look at left and right to see what runs it.
 * ServiceStationEnter opens a set of tabs and has no header.
 */
import { bar, boldText, icon, redText, text, titled } from './headers';
import type { Routes } from './route';

export const stationRoutes = {
  ApplyServiceStationPage: {
    screen: () => import('@/screens/station/application/ApplyServiceStationPage'),
    header: bar('申请使用服务站', 'flatBold'),
  },
  ApplyServiceStationPageTwo: {
    screen: () => import('@/screens/station/application/ApplyServiceStationPageTwo'),
    header: bar('申请使用服务站', 'flatBold'),
  },
  ServiceContract: {
    // Saving is started from the header, through the switch action, so the label does nothing
    // without a handler for it.
    screen: () => import('@/screens/station/application/ServiceContract'),
    header: bar('服务合同', 'flatBold', { right: text('保存', 'switch') }),
  },
  ServiceStationEnter: { screen: () => import('../StationTabs') },
  StoreManagementPage: {
    screen: () => import('@/screens/station/store/StoreManagementPage'),
    header: bar('店铺管理', 'flatBold'),
  },
  EditAnnouncementPage: {
    // A missing or empty title from the opener falls back to 店铺公告. The arrow and the 完成 label run
    // separate actions, so leaving and finishing can be told apart.
    screen: () => import('@/screens/station/store/EditAnnouncementPage'),
    header: bar(titled('店铺公告'), 'flatBold', {
      left: 'switchLeft',
      right: boldText('完成', 'switchRight'),
    }),
  },
  EditBackgroundImgPage: {
    // Unlike the notice page above, there is no fallback: without a title from the opener the bar
    // stays blank beside its 更换 button.
    screen: () => import('@/screens/station/store/EditBackgroundImgPage'),
    header: bar(titled(), 'flatBold', {
      left: 'switchLeft',
      right: boldText('更换', 'switchRight'),
    }),
  },
  SeeImgPage: {
    screen: () => import('@/screens/station/store/SeeImgPage'),
    header: bar(titled(), 'flatBold'),
  },
  CourierHomePage: {
    screen: () => import('@/screens/station/couriers/CourierHomePage'),
    header: bar('合作快递', 'flat'),
  },
  ManagementCourier: {
    // The save label is red and bold through redText, and it runs switchRight while the back arrow
    // runs switchLeft.
    screen: () => import('@/screens/station/couriers/ManagementCourier'),
    header: bar('管理合作快递', 'flatBold', {
      left: 'switchLeft',
      right: redText('保存', 'switchRight'),
    }),
  },
  StaffHomePage: {
    // The icon on the right runs switchLeft here, although other headers give that action to the
    // back arrow. No left is set, so the arrow still goes back.
    screen: () => import('@/screens/station/staff/StaffHomePage'),
    header: bar('员工管理', 'flatBold', {
      right: icon('icon_fw_lishi', 'switchLeft'),
    }),
  },
  AddStaffPage: {
    screen: () => import('@/screens/station/staff/AddStaffPage'),
    header: bar('添加员工', 'flatBold'),
  },
  OperationLogPage: {
    screen: () => import('@/screens/station/staff/OperationLogPage'),
    header: bar('操作日志', 'flatBold'),
  },
  SmsUpPage: {
    // The same icon as on the staff page, but tied to switchRight. Both keep the default size of
    // 19 and the faint colour.
    screen: () => import('@/screens/station/sms/SmsUpPage'),
    header: bar('短信充值', 'flatBold', {
      right: icon('icon_fw_lishi', 'switchRight'),
    }),
  },
  UpCecordsPage: {
    screen: () => import('@/screens/station/sms/UpCecordsPage'),
    header: bar('充值记录', 'flatBold'),
  },
  DataHomePage: {
    screen: () => import('@/screens/station/dashboard/DataHomePage'),
    header: bar('数据分析', 'flatBold'),
  },
  MyCollectServicesPage: {
    screen: () => import('@/screens/station/buyer/goods/MyCollectServicesPage'),
    header: bar('我的收藏', 'flat', {
      // The parameter text hides the imported builder here, hence boldText. The label is 管理 until
      // the parameters bring another one.
      right: ({ text = '管理' }) => boldText(text, 'switchRight'),
    }),
  },
  LowPricePage: {
    screen: () => import('@/screens/station/buyer/goods/LowPricePage'),
    identity: ['productName'],
    header: bar('找低价', 'flatBold'),
  },
  MyFootPrintPage: {
    // Same changing label as the collection page, but the action is switch and not switchRight;
    // the two are not interchangeable.
    screen: () => import('@/screens/station/buyer/goods/MyFootPrintPage'),
    header: bar('我的足迹', 'flat', { right: ({ text = '管理' }) => boldText(text, 'switch') }),
  },
  MySupplierPage: {
    screen: () => import('@/screens/station/buyer/suppliers/MySupplierPage'),
    header: bar('我的供应商', 'flatBold'),
  },
  DiscountsPage: {
    screen: () => import('@/screens/station/buyer/coupons/DiscountsPage'),
    header: bar('优惠券', 'flatBold'),
  },
  InvitationPage: {
    screen: () => import('@/screens/station/buyer/suppliers/InvitationPage'),
    header: bar('邀约', 'flatBold', { left: 'switchLeft' }),
  },
  AuditingPage: {
    // The title serves twice: it is shown in the bar and it is the identity, so openings with
    // different titles count as different ones.
    screen: () => import('@/screens/station/audit/AuditingPage'),
    identity: ['title'],
    header: bar(titled(), 'flat'),
  },
} satisfies Partial<Routes>;
