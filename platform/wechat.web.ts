import { onBackButton } from './backButton';

const identities = [
  ['wx-friend', '小雨', '已绑定账号'],
  ['wx-newcomer', '新朋友', '还没有账号'],
] as const;

const sheet = `
<style>
  #wechat { position: fixed; inset: 0; z-index: 1; display: flex; align-items: flex-end;
    background: rgba(0, 0, 0, .5); color: #262626; font-size: 15px; line-height: 1.4 }
  #wechat form { box-sizing: border-box; width: 100%; margin: 0; background: #fff;
    padding: 24px 24px max(24px, env(safe-area-inset-bottom)); border-radius: 12px 12px 0 0 }
  #wechat h2 { margin: 0 0 4px; font-size: 18px }
  #wechat p { margin: 0 0 16px; color: #666; font-size: 13px }
  #wechat label { display: flex; align-items: center; height: 52px; border-top: 1px solid #ededed }
  #wechat input { width: 18px; height: 18px; margin: 0 12px 0 0; accent-color: #07c160 }
  #wechat small { margin-left: auto; color: #888; font-size: 13px }
  #wechat footer { display: flex; justify-content: center; gap: 16px; margin-top: 20px }
  #wechat button { width: 120px; height: 40px; border: 0; border-radius: 6px; background: #f2f2f2;
    color: #07c160; font: inherit; font-weight: 600 }
  #wechat button[value=allow] { background: #07c160; color: #fff }
</style>
<form role="dialog" aria-label="微信授权">
  <h2>微信授权</h2>
  <p>Tavimo申请获取你的昵称和头像</p>
  ${identities
    .map(
      ([id, name, note], index) =>
        `<label><input type="radio" name="who" value="${id}" ${index ? '' : 'checked'}>` +
        `${name}<small>${note}</small></label>`,
    )
    .join('')}
  <footer><button value="refuse">拒绝</button><button value="allow">允许</button></footer>
</form>`;

/** Plays WeChat for the sandbox: the user allows or refuses, as someone known or someone new. */
function askUser() {
  return new Promise<string>((allow, refuse) => {
    const cover = document.createElement('div');
    cover.id = 'wechat';
    cover.innerHTML = sheet;
    const close = () => {
      cover.remove();
      stopListening();
      refuse(new Error('the user refused'));
    };
    const stopListening = onBackButton(() => {
      close();
      return true;
    });
    cover.addEventListener('click', ({ target }) => {
      if (target === cover) close();
    });
    cover.addEventListener('submit', (event) => {
      event.preventDefault();
      const form = event.target as HTMLFormElement;
      const button = event.submitter as HTMLButtonElement | null;
      if (button?.value === 'allow') allow(String(new FormData(form).get('who')));
      close();
    });
    document.body.append(cover);
  });
}

/** Browsers have no WeChat to ask; only the sandbox has one that is played. */
export const weChat = {
  registerApp: async (_appId: string) => undefined,
  isInstalled: async () => process.env.EXPO_PUBLIC_SANDBOX === '1',
  authorise: async (_scope: string, state: string) => ({
    code: `${await askUser()}.${Math.random().toString(36).slice(2)}`,
    state,
  }),
};
