import { useState } from 'react';

import type { PersonalCenter } from '@/api/personal/personalCenter';
import { HttpClient } from '@/core/net/HttpClient';
import { useShared } from '@/widgets/kit/page/useShared';

/** The personal centre's record, and the sign-in overlay, which can't be shown without it. */
export function usePersonalCenter(tellsOfMessages = false) {
  const [visible, setVisible] = useState(false);
  const load = async (shown?: PersonalCenter) => {
    const reply = await HttpClient.get('userPersonalCenter/getPersonalCenter', {});
    if (!reply.data?.userCenterDto && !shown?.userCenterDto) setVisible(false);
    return reply;
  };
  const center = useShared(load, undefined, tellsOfMessages);
  const member = center.data?.userCenterDto;
  return {
    center,
    member,
    showSignIn: () => {
      setVisible(true);
      if (!member) void center.reload();
    },
    /** While the overlay is shown, what `SignInModal` takes. */
    signIn: visible &&
      member && {
        continueSign: member.continueSign,
        lastSignDate: member.lastSignDate,
        clickExit: () => setVisible(false),
      },
  };
}
