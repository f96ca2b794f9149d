import { useState } from 'react';

import type { PersonalCenter } from '@/api/personal/personalCenter';
import { HttpClient } from '@/core/net/HttpClient';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/** The personal centre's record, and the sign-in overlay, which can't be shown without it. */
export function usePersonalCenter() {
  const [visible, setVisible] = useState(false);
  const center = useLoaded<PersonalCenter>(async (shown) => {
    const reply = await HttpClient.get('userPersonalCenter/getPersonalCenter', {});
    if (!reply.data?.userCenterDto && !shown?.userCenterDto) setVisible(false);
    return reply;
  });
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
