import { NotInBuild } from './notInBuild';
import { playPayment, playSheet } from './playedApps.web';

const green = '#07c160';

const identities = [
  ['wx-friend', '小雨', '已绑定账号'],
  ['wx-newcomer', '新朋友', '还没有账号'],
] as const;

const question = `
  <p>Tavimo申请获取你的昵称和头像</p>
  ${identities
    .map(
      ([id, name, note], index) =>
        `<label><input type="radio" name="who" value="${id}" ${index ? '' : 'checked'}>` +
        `${name}<small>${note}</small></label>`,
    )
    .join('')}
  <footer><button>拒绝</button><button value="yes">允许</button></footer>`;

/** Browsers have no WeChat to ask; only the sandbox has one that is played. */
export const weChat = {
  registerApp: async (_appId: string) => undefined,
  isInstalled: async () => {
    if (process.env.EXPO_PUBLIC_SANDBOX !== '1') throw new NotInBuild('微信');
    return true;
  },
  authorise: async (_scope: string, state: string) => {
    if (process.env.EXPO_PUBLIC_SANDBOX !== '1') throw new NotInBuild('微信');
    const answer = await playSheet('微信授权', green, question);
    return { code: `${answer.get('who')}.${Math.random().toString(36).slice(2)}`, state };
  },
  pay: async (request: Record<string, string>) => {
    await playPayment('微信支付', green, request);
    return { errCode: 0 };
  },
};
