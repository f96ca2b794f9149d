import type { HouseManager } from '@/api/renting/houses';
import { firstFailure } from '@/core/input/firstFailure';
import { isPhone } from '@/core/input/inputRules';
import { hasPicture } from '@/widgets/kit/pictures/useStoredPictures';
import { samples, type ManagerStep } from './records';

export const isAgent = ({ manageType }: Pick<HouseManager, 'manageType'>) => manageType === 1;

export const managerToEdit = (stored?: HouseManager): ManagerStep => ({
  manageType: 0,
  landlordName: '',
  landlordPhone: '',
  manageId: '',
  ...stored,
  agentName: stored?.agentName ?? '',
  agentPhone: stored?.agentPhone ?? '',
  frontIdcard: stored?.frontIdcardUrl || samples.frontIdcard,
  backIdcard: stored?.backIdcardUrl || samples.backIdcard,
  ownershipProve: stored?.ownershipProveUrl || samples.ownershipProve,
  delegationPicture: stored?.delegationPictureUrl || samples.delegationPicture,
});

export const hasIdCard = ({ frontIdcard, backIdcard }: ManagerStep) =>
  hasPicture(frontIdcard) && hasPicture(backIdcard);

export function managerFailure(step: ManagerStep) {
  const agent = isAgent(step);
  return firstFailure([
    [!step.landlordName, '请输入房主姓名！'],
    [!hasIdCard(step), '请上传身份证照！'],
    [!hasPicture(step.ownershipProve), '请上传房屋所有权证！'],
    [!isPhone(step.landlordPhone), '请输入房主正确的联系方式！'],
    [agent && !step.agentName, '请输入代理人姓名！'],
    [agent && !isPhone(step.agentPhone), '请输入代理人正确的联系方式！'],
    [agent && !hasPicture(step.delegationPicture), '请上传委托书！'],
  ]);
}
