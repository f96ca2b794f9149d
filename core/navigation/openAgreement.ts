import { HttpClient } from '@/core/net/HttpClient';
import type { Nav } from './useNav';

/** Shows an agreement: the entry `index` of those that the server keeps under this type. */
export async function openAgreement(nav: Nav, agreementType: number, index = 0) {
  const reply = await HttpClient.get('fs/getUserAgreement', { agreementType });
  const agreement = reply.data?.getUserAgreementBoArrayList?.[index];
  if (!agreement) return;
  nav.open('UserAgreementPage', { title: agreement.agreementName, data: agreement.agreementUrl });
}
