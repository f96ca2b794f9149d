import type { Id } from '@/api/cloud/posts';
import { roles } from '@/api/common/roles';
import type { UserInfo } from '@/core/hooks/useUserInfo';
import type { Nav } from '@/core/navigation/useNav';
import { DeviceStorage } from '@/core/storage/DeviceStorage';

const titles = { service: '举报商家', life: '举报生活圈' };

/** Reports a station's shop or its life circle, by its own id; the keeper answers for both. */
export async function reportStation(
  nav: Nav,
  source: keyof typeof titles,
  id: Id = '',
  keeperId?: Id,
) {
  const user = await DeviceStorage.get<UserInfo>('userInfo');
  nav.push('ConversationReportPage', {
    title: titles[source],
    source,
    otherPartyUserId: id,
    otherPartyUserRole: roles.station,
    userId: user?.userId ?? '',
    userRole: roles.customer,
    receiverId: keeperId,
  });
}
