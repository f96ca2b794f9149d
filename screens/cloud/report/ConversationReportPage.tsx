/*
 * Builds the body of a report from the route parameters and leaves the rest to ReportForm.
 */
import type { ScreenProps } from '@/core/navigation/screen';
import { ReportForm } from '@/widgets/report/ReportForm';

/**
 * Without a source the page reports under service, so reportModule is 6.
 */
const modules = { report: 4, service: 6, life: 7 };

/** Reports a chat partner, a station or its life circle. */
export default function ConversationReportPage({
  params,
  back,
}: ScreenProps<'ConversationReportPage'>) {
  // An empty receiverId falls back to otherPartyUserId, since || skips '' as well; sourceId takes
  // otherPartyUserId in either case.
  return (
    <ReportForm
      typesFrom="code/cloudStoreConversationReport"
      body={{
        receiverId: params.receiverId || params.otherPartyUserId,
        receiverRole: params.otherPartyUserRole,
        reportModule: modules[params.source ?? 'service'],
        senderId: params.userId,
        senderRole: params.userRole,
        sourceId: params.otherPartyUserId,
      }}
      note="我们将尽快处理你的举报操作"
      back={back}
    />
  );
}
