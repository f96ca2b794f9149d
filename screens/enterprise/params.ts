import type { CompanyApplication } from '@/api/companyApplication';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ApplyAreaAgentPage: { title?: string; source?: 'areaAgent' | 'logistics' };
      PerfectInformationPage: { source?: 'areaAgent' | 'logistics' };
      ApplicationMaterialsPage: undefined;
      IncomeInformationPage: undefined;
      RecruitmentOperationsPage: { applyProgress?: number };
      SupplierRecruitment: { number?: string };
      OperationPage: undefined;
      ApplyCompanyPage: { data?: CompanyApplication };
      LogisticsBrokerHome: { applyProgress?: number };
      LogisticsIncomePage: undefined;
      LogisticsApplicationMaterialsPage: undefined;
      HistoricalPerformance: { content?: string };
      StatisticalDetail: { deliveryEnterpriseId?: string; searchMonth?: string };
      UploadBusinessLicense: undefined;
      BusinessAdministrationPage: undefined;
      EnterpriseInformationPage: undefined;
      LogisticsBrokerPage: { title: string };
      StaffManagementPage: undefined;
      StaffDetails: undefined;
      CompanyOrderList: undefined;
      BillDetails: undefined;
      SelectBrokerPage: undefined;
    }
  }
}

export {};
