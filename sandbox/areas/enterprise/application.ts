import type { companyApplication } from '@/api/companyApplication';
import { applicationOf, applyStateOf } from '@/sandbox/books/applications';
import { signedIn, type Handlers } from '@/sandbox/server/call';

declare module '@/sandbox/books/applications' {
  interface Forms {
    company: { enterpriseName: string };
  }
}

export const companyApplicationHandlers: Handlers<typeof companyApplication> = {
  'apply/deliveryEnterpriseApplyInit'(town, call) {
    const application = applicationOf(town, signedIn(call).userId, 'company');
    if (!application) return {};
    const { id, form, remark } = application;
    return { ...form, id, applyState: applyStateOf(application), approvalRecommend: remark };
  },
};
