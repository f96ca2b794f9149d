import { applyProgresses } from '@/api/enterprise/agents';
import type { RootParamList } from '@/core/navigation';

export type Partner = 'areaAgent' | 'logistics';

const wording = {
  areaAgent: { title: '县级代理', fitFor: '区域代理', filedAs: '代理商' },
  logistics: { title: '物流经纪人', fitFor: '物流经纪人', filedAs: '物流经纪人' },
};

const lines = (...all: string[]) => all.map((line) => `${line}\n`).join('');

function textsAt(source: Partner, progress: number): [content: string, btnText: string] {
  const { fitFor, filedAs } = wording[source];
  switch (progress) {
    case applyProgresses.firstPending:
      return [lines('您的资料已提交', 'Tavimo客服会尽快与您联系'), '返回首页'];
    case applyProgresses.firstApproved:
      return [
        lines(`经初步审核，您具备${fitFor}条件`, '请您完善资料备案，通过二次审核'),
        '完善资料',
      ];
    case applyProgresses.firstRefused:
      return ['初审失败', '返回首页'];
    case applyProgresses.lastPending:
      return [
        lines(
          '感谢您对Tavimo的信任，',
          `您的资料已经进入Tavimo${filedAs}资料库，`,
          '请您等待客服直接联系您',
          '（因客服系统繁忙，',
          '我们会在七个工作日内联系到您！）',
        ),
        '',
      ];
    case applyProgresses.lastRefused:
      return ['终审失败', '返回首页'];
    default:
      return ['', ''];
  }
}

/** What the audit page is opened with at a progress. */
export function auditAt(source: Partner, applyProgress?: number) {
  const [content, btnText] = textsAt(source, Number(applyProgress));
  const { title } = wording[source];
  const audit = { title, content, btnText, applyProgress, source, status: '审核中' };
  return audit satisfies RootParamList['AuditingPage'];
}
