import type { CompanyApplication } from '@/api/enterprise/companyApplication';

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
      UploadBusinessLicense: {
        data?: { businessLicenseCode?: string };
        editable: boolean;
        refresh?: (licence: { businessLicenseCode: string }) => void;
      };
      BusinessAdministrationPage: undefined;
      EnterpriseInformationPage: undefined;
      LogisticsBrokerPage: {
        title: string;
        id: string;
        /** The company's own, who may be changed. */
        brokerManage: boolean;
      };
      StaffManagementPage: undefined;
      StaffDetails: { id: string };
      CompanyOrderList: undefined;
      BillDetails: {
        enterpriseBillNum: string;
        billAmountStr: string;
        paymentStatus: number | string;
      };
      /** Both texts are empty for the choice of none. */
      SelectBrokerPage: { refresh?: (id: string, name: string) => void };
    }
  }
}

export {};
