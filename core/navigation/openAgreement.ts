import { HttpClient } from '@/core/net/HttpClient';
import { open } from '.';

/** Shows an agreement: the entry `index` of those that the server keeps under this type. */
export async function openAgreement(agreementType: number, index = 0) {
  const reply = await HttpClient.get('fs/getUserAgreement', { agreementType });
  const agreement = reply.data?.getUserAgreementBoArrayList?.[index];
  if (!agreement) return;
  open('UserAgreementPage', { title: agreement.agreementName, data: agreement.agreementUrl });
}
