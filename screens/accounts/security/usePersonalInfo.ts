import type { PersonalInfo } from '@/api/personal/settings';
import { HttpClient } from '@/core/net/HttpClient';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/** What the signed-in person has bound; `account` is where codes are sent. */
export function usePersonalInfo() {
  const info = useLoaded<PersonalInfo>(
    () => HttpClient.get('userPersonalCenter/getPersonalInfo', {}),
    {},
  );
  return { info, account: info.data?.userPhone || info.data?.userEmail || '' };
}
