import type { Id } from '../cloud/posts';
import { change, type None, read } from '../operation';

type ReportType = { id: Id; codeValue: string };

export type ReportBody = {
  receiverId: Id;
  receiverRole?: number;
  /**
   * 0 a post, 1 a review or its reply, 2 a post's comment, 3 a house, 4 a chat user, 6 a station,
   * 7 a life circle, 8 its post, 9 that post's comment.
   */
  reportModule?: number;
  reportTypeId: Id;
  senderId?: Id;
  senderRole?: number;
  /** What is reported. */
  sourceId: Id;
  reportReason: string;
  /** Addresses of pictures, for a house. */
  reasonList?: string[];
};

export const reports = {
  'code/cloudStoreNewsReport': read.get<None, ReportType[]>({ absent: [] }),
  'code/cloudStoreConversationReport': read.get<None, ReportType[]>({ absent: [] }),
  'common/reportManagement': change.post<ReportBody, None>(),
};
