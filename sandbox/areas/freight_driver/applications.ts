import type {
  DriverApplication,
  providerApplications,
  RiderApplication,
} from '@/api/providerApplications';
import { applicationOf, applyStateOf } from '@/sandbox/books/applications';
import { signedIn, type Handlers } from '@/sandbox/server/call';

type Review = 'id' | 'applyState' | 'recordState' | 'approvalRecommend';

declare module '@/sandbox/books/applications' {
  interface Forms {
    rider: Omit<RiderApplication, Review>;
    driver: Omit<DriverApplication, Review | 'allCanUseDrivingLicenseType'>;
  }
}

const licenceClasses = ['A1', 'A2', 'A3', 'B1', 'B2', 'C1', 'C2'].map((codeValue, index) => ({
  id: String(index + 1),
  codeValue,
}));

const approved = applyStateOf({ state: 'approved' });

export const providerApplicationHandlers: Handlers<typeof providerApplications> = {
  'apply/riderApplyInit'(town, call) {
    const { userId } = signedIn(call);
    const application = applicationOf(town, userId, 'rider');
    if (!application) return town.riders.has(userId) ? { applyState: approved } : {};
    const { id, form, remark } = application;
    return { ...form, id, applyState: applyStateOf(application), approvalRecommend: remark };
  },

  'apply/deliveryApplyInit'(town, call) {
    const { userId } = signedIn(call);
    const application = applicationOf(town, userId, 'driver');
    const offered = { allCanUseDrivingLicenseType: licenceClasses };
    if (!application)
      return { ...offered, recordState: town.drivers.has(userId) ? approved : undefined };
    const { id, form, remark } = application;
    return {
      ...offered,
      ...form,
      id,
      recordState: applyStateOf(application),
      approvalRecommend: remark,
    };
  },
};
