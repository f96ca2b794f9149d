import type { Code } from '../delivery/delivery';
import { change, type None, read } from '../operation';

export type HelpCategory = { id: string; classificationName: string; classificationIcon: string };

export type Question = {
  classificationDetailId: string;
  classificationTital: string;
  /** The address of the answer's page. */
  classificationDetail: string;
};

export const answerCounts = { useful: 0, useless: 1, opened: 3 } as const;

export const help = {
  'common/getAllProblemClassification': read.get<
    { simpleInformation: 0; accessType: 1 },
    HelpCategory[]
  >({ absent: [] }),
  'common/getAllProblemClassificationDetail': read.get<
    {
      classificationId: string;
      detailName: string;
      pageNum: number;
      pageSize: number;
      accessType: 1;
    },
    {
      problemClassificationDetailDtoList?: Question[];
      contact?: string;
      hasNextPage?: boolean;
      total?: number;
    }
  >(),
  'common/countProblemDetail': change.post<
    { count: number; classificationDetailId: string },
    None
  >(),

  'code/userFeedbackType': read.get<None, Code[]>({ absent: [] }),
  'code/businessReportedType': read.get<None, Code[]>({ absent: [] }),
  /** `feedbackType` is the type's name. Pictures are data URIs, here and in a report. */
  'userPersonalCenter/feedback': change.post<
    {
      feedbackDetail: string;
      feedbackPictureList: string[];
      feedbackType: string;
      telphone: string;
    },
    None
  >({ pictures: true }),
  'station/serviceStationReported': change.post<
    {
      reportedContent: string;
      reportedEvidenceCodeList: string[];
      reportedTypeId: string;
      contactPhone: string;
      serviceStationId: string;
    },
    None
  >({ pictures: true }),
};
