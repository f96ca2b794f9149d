import { bar, greyText, titled } from './headers';
import type { Routes } from './route';

export const enterpriseRoutes = {
  ApplyAreaAgentPage: {
    screen: () => import('@/screens/enterprise/enrolment/ApplyAreaAgentPage'),
    identity: ['source'],
    header: bar(titled('成为物流经纪人'), 'flatBold'),
  },
  PerfectInformationPage: {
    screen: () => import('@/screens/enterprise/enrolment/PerfectInformationPage'),
    identity: ['source'],
    header: bar('完善资料', 'flatBold'),
  },
  ApplicationMaterialsPage: {
    screen: () => import('@/screens/enterprise/materials/ApplicationMaterialsPage'),
    header: bar('申请资料', 'flatBold'),
  },
  IncomeInformationPage: {
    screen: () => import('@/screens/enterprise/income/IncomeInformationPage'),
  },
  RecruitmentOperationsPage: {
    screen: () => import('@/screens/enterprise/recruitment/RecruitmentOperationsPage'),
    followsParams: true,
    header: bar('县级代理招募', 'flatBold'),
  },
  SupplierRecruitment: {
    screen: () => import('@/screens/enterprise/recruitment/SupplierRecruitment'),
    header: bar('供应商招募', 'flatBold'),
  },
  OperationPage: {
    screen: () => import('@/screens/enterprise/company/application/OperationPage'),
  },
  ApplyCompanyPage: {
    screen: () => import('@/screens/enterprise/company/application/ApplyCompanyPage'),
    header: bar('认证企业', 'hairline'),
  },
  LogisticsBrokerHome: {
    screen: () => import('@/screens/enterprise/recruitment/LogisticsBrokerHome'),
    followsParams: true,
    header: bar('物流经纪人', 'hairline'),
  },
  LogisticsIncomePage: { screen: () => import('@/screens/enterprise/income/LogisticsIncomePage') },
  LogisticsApplicationMaterialsPage: {
    screen: () => import('@/screens/enterprise/materials/LogisticsApplicationMaterialsPage'),
    header: bar('申请资料', 'hairline'),
  },
  HistoricalPerformance: {
    screen: () => import('@/screens/enterprise/materials/HistoricalPerformance'),
    header: bar('历史业绩', 'hairline'),
  },
  StatisticalDetail: {
    screen: () => import('@/screens/enterprise/income/StatisticalDetail'),
    identity: ['deliveryEnterpriseId', 'searchMonth'],
    header: bar('统计明细', 'hairline'),
  },
  UploadBusinessLicense: {
    screen: () => import('@/screens/enterprise/company/application/UploadBusinessLicense'),
    header: bar('营业执照', 'hairline'),
  },
  BusinessAdministrationPage: {
    screen: () => import('@/screens/enterprise/company/dashboard/BusinessAdministrationPage'),
    header: bar('企业管理', 'flat'),
  },
  EnterpriseInformationPage: {
    screen: () => import('@/screens/enterprise/company/application/EnterpriseInformationPage'),
    header: bar('企业资料', 'flat'),
  },
  LogisticsBrokerPage: {
    screen: () => import('@/screens/enterprise/company/broker/LogisticsBrokerPage'),
    identity: ['id'],
    header: bar(titled(), 'flat'),
  },
  StaffManagementPage: {
    screen: () => import('@/screens/enterprise/company/staff/StaffManagementPage'),
    header: bar('员工管理', 'flat'),
  },
  StaffDetails: {
    screen: () => import('@/screens/enterprise/company/staff/StaffDetails'),
    identity: ['id'],
    header: bar('员工用车详情', 'flat'),
  },
  CompanyOrderList: {
    screen: () => import('@/screens/enterprise/company/bills/CompanyOrderList'),
    header: bar('企业账单', 'flat'),
  },
  BillDetails: {
    screen: () => import('@/screens/enterprise/company/bills/BillDetails'),
    identity: ['enterpriseBillNum'],
    header: bar('账单详情', 'flat', { right: greyText('下载账单', 'switch') }),
  },
  SelectBrokerPage: {
    screen: () => import('@/screens/enterprise/company/broker/SelectBrokerPage'),
    header: bar('选择经纪人', 'hairlineBold'),
  },
} satisfies Partial<Routes>;
