/*
 * Turns the server's account of a customer into the next step of a role switch: a role to ask for,
 * a toast, a page to open or a review state to show. It only decides; useConsumer carries the
 * result out, and an empty result does nothing.
 */
import { applyStates } from '@/api/common/applications';
import { consumerRoles, type Consumer, type ConsumerRole } from '@/api/delivery/deliveryIssuing';
import { staffStates } from '@/api/enterprise/companyStaff';

type Switch = {
  /** The role to ask for next. */
  role?: ConsumerRole;
  toast?: string;
  opens?: 'OperationPage';
  review?: '审核中' | '审核失败';
};

/** What the drawer's button does for someone whom the server has just described. */
export function switchFor(consumer: Omit<Consumer, 'userNickName' | 'userAvatarUrl'>): Switch {
  const { deliveryConsumerRole, userRealRole, applyState, staffState } = consumer;
  const opens = 'OperationPage';
  const applicant = userRealRole === consumerRoles.company;
  // Going back to personal doesn't depend on any application, so it's settled before those states
  // are looked at.
  if (deliveryConsumerRole !== consumerRoles.personal) return { role: consumerRoles.personal };
  if (userRealRole === consumerRoles.personal)
    return applyState === undefined || applyState === null ? { opens } : {};
  if (applyState === applyStates.pending) {
    return applicant ? { review: '审核中' } : { toast: '申请还在审核中，请耐心等待！' };
  }
  if (applyState === applyStates.refused) {
    return applicant
      ? { review: '审核失败' }
      : { toast: '你的申请已经审核失败，请联系系统管理员！', opens };
  }
  if (applyState !== applyStates.approved) return {};
  // Only approved applications get this far, and now the staff state decides.
  if (staffState === staffStates.accepted) return { role: consumerRoles.staff };
  if (staffState === staffStates.asking) return { toast: '你的申请已提交，正在审核中' };
  return { toast: '你的申请被拒绝或者员工账号被停用！', opens };
}
