import { refuse } from '@/sandbox/server/call';

const forbidden = /赌博|博彩|代开发票|高利贷|加微信/;

/** Refuses what people may not publish, as the server does: the screen shows the warning itself. */
export function refuseSensitive(text: string) {
  if (forbidden.test(text)) refuse(819, '内容含有敏感词');
}
