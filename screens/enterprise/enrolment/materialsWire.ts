/*
 * Reads what a partner enrolled with and later sends the materials that complete the application,
 * through separate endpoints for agents and brokers. The result of `loadEnrolled` has to be handed
 * back to `sendMaterials`, because an agent's address is built on top of the enrolled one.
 */
import type { Reply } from '@/api';
import type { Contact, EnrolledRegion } from '@/api/enterprise/agents';
import { HttpClient } from '@/core/net/HttpClient';
import type { Quietly } from '@/core/net/makeSure';
import { regionToServer } from '@/widgets/kit/pickers/region/regions';
import type { Partner } from '../recruitment/progress';
import type { MaterialsForm, Photos } from './rules';

export type Enrolled = Partial<Contact> & {
  areaAgentEnrollAddressDto?: EnrolledRegion;
  /** The enrolled area has no towns to choose from. */
  townless?: boolean;
};

export async function loadEnrolled(source: Partner): Promise<Reply<Enrolled>> {
  if (source === 'logistics') {
    return HttpClient.get('apply/logisticsBrokerPerfectInformationInit', {});
  }
  const reply = await HttpClient.get('apply/areaAgentPerfectInformationInit', {});
  const areaId = reply.data?.areaAgentEnrollAddressDto?.areaId;
  // Without a good reply or an area there is nothing to look up towns for, so the reply goes back
  // as it came and `townless` stays unset.
  if (reply.state !== 200 || !areaId) return reply;
  const towns = await HttpClient.get('area/getTownSimpleInfo', { areaId });
  // Just an empty list means townless. If the towns bring no data, `undefined === 0` is false, so
  // a failed lookup is not mistaken for an area without towns.
  return { ...reply, data: { ...reply.data, townless: towns.data?.length === 0 } };
}

export function sendMaterials(
  source: Partner,
  enrolled: Enrolled,
  form: MaterialsForm,
  { businessLicenseCode, userAvatarCode, ...card }: Photos,
  how: Quietly,
) {
  const { contactUser, contactPhone, isCompany, detailAddress, historicalAchievements } = form;
  const person = { contactUser, contactPhone, ...card };
  const address = { ...regionToServer(form.region), detailAddress };
  if (source === 'areaAgent') {
    // Later spreads win: the form's region and detail address replace enrolled fields of the same
    // name. For a person, spreading `false` adds nothing, so the licence key is absent.
    const materials = {
      ...person,
      applyType: isCompany ? 1 : 0,
      areaAgentAddressVo: { ...enrolled.areaAgentEnrollAddressDto, ...address },
      ...(isCompany && { businessLicenseCode }),
    } as const;
    return HttpClient.post('apply/areaAgentPerfectInformation', materials, how);
  }
  const materials = {
    ...person,
    userAvatarCode,
    logisticsBrokerAddressVo: address,
    historicalAchievements,
  };
  return HttpClient.post('apply/logisticsBrokerPerfectInformation', materials, how);
}
