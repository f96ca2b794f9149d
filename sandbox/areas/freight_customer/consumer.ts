/*
 * Builds the consumer record of a user by merging the face, the standing towards a company and the
 * delivery role granted for what was asked. The standing is decided from the top down and the
 * first match wins: owner, current staff, own application, stopped or refused staff entry,
 * personal.
 */
import { applyStates } from '@/api/common/applications';
import { consumerRoles, type Consumer } from '@/api/delivery/deliveryIssuing';
import { staffStates } from '@/api/enterprise/companyStaff';
import { faceOf } from '@/sandbox/areas/freight/views';
import { applicationOf, applyStateOf } from '@/sandbox/books/applications';
import { companyOf } from '@/sandbox/books/companies';
import { grantedRole } from '@/sandbox/books/delivery/rides';
import type { Town } from '@/sandbox/town';

const { approved } = applyStates;

/** Belonging to a company counts before an own application, and that before being refused or stopped. */
function standingOf(town: Town, userId: string) {
  const company = companyOf(town, userId);
  if (company?.ownerId === userId) {
    return {
      userRealRole: consumerRoles.company,
      applyState: approved,
      staffState: staffStates.accepted,
    };
  }
  const application = applicationOf(town, userId, 'company');
  // Without a company the staff lists of all companies are searched, so that an entry which no
  // longer leads to a company can still be reported by the last return.
  const member = (company ? [company] : town.companies)
    .flatMap(({ staff }) => staff)
    .find((each) => each.userId === userId);
  const belongs = company && member?.state !== staffStates.stopped;
  // A draft counts as no application, so its author falls through to the staff entry or to
  // personal.
  if (!belongs && application && application.state !== 'draft') {
    const applyState = applyStateOf(application);
    return {
      userRealRole: consumerRoles.company,
      applyState,
      approvalRecommend: application.remark,
    };
  }
  return member
    ? { userRealRole: consumerRoles.staff, applyState: approved, staffState: member.state }
    : { userRealRole: consumerRoles.personal };
}

export const consumerOf = (town: Town, userId: string, asked: unknown): Consumer => ({
  ...faceOf(town, userId),
  ...standingOf(town, userId),
  deliveryConsumerRole: grantedRole(town, userId, asked),
});
