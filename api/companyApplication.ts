import { get, type None } from './operation';

export type CompanyApplication = {
  id?: string;
  applyState?: number;
  approvalRecommend?: string;
  enterpriseName?: string;
};

export const companyApplication = {
  'apply/deliveryEnterpriseApplyInit': get<None, CompanyApplication>(),
};
