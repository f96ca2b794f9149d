/*
 * Stands in for other apps in the sandbox. `playSheet` draws a form over the page and settles with
 * what the user does there; `playPayment` shows a payment in such a sheet and tells the server
 * once it is agreed to. Refusing rejects, so nothing is sent then.
 */
import { onBackButton } from './backButton';
import { NotInBuild } from './notInBuild';

/**
 * Goes into the sheet itself and leaves the page with it. `--own` is the played app's colour, set
 * on the cover for each sheet.
 */
const style = `
<style>
  #played { position: fixed; inset: 0; z-index: 1; display: flex; align-items: flex-end;
    background: rgba(0, 0, 0, .5); color: #262626; font-size: 15px; line-height: 1.4 }
  #played form { box-sizing: border-box; width: 100%; margin: 0; background: #fff;
    padding: 24px 24px max(24px, env(safe-area-inset-bottom)); border-radius: 12px 12px 0 0 }
  #played h2 { margin: 0 0 4px; font-size: 18px }
  #played p { margin: 0 0 16px; color: #666; font-size: 13px }
  #played output { display: block; padding: 12px 0; font-size: 36px; font-weight: 600; text-align: center }
  #played label { display: flex; align-items: center; height: 52px; border-top: 1px solid #ededed }
  #played input { width: 18px; height: 18px; margin: 0 12px 0 0; accent-color: var(--own) }
  #played small { margin-left: auto; color: #888; font-size: 13px }
  #played footer { display: flex; justify-content: center; gap: 12px; margin-top: 20px }
  #played button { width: 120px; height: 40px; border: 0; border-radius: 6px; background: #f2f2f2;
    color: var(--own); font: inherit; font-weight: 600 }
  #played button[value=yes] { background: var(--own); color: #fff }
</style>`;

/** Plays another app for the sandbox, as a sheet; fails unless its button "yes" is pressed. */
export function playSheet(title: string, color: string, content: string) {
  // A promise settles once: after `agree`, the `refuse` in `close` has no effect, so every way out
  // can share `close`.
  return new Promise<FormData>((agree, refuse) => {
    const cover = document.createElement('div');
    cover.id = 'played';
    cover.style.setProperty('--own', color);
    // Title and content are parsed as markup, so `content` brings its own fields and buttons.
    cover.innerHTML = `${style}<form role="dialog" aria-label="${title}"><h2>${title}</h2>${content}</form>`;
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
      // Clicks inside the form bubble up to here with another target; only one beside it closes
      // the sheet.
      if (target === cover) close();
    });
    cover.addEventListener('submit', (event) => {
      // Without this the browser would send the form and load the page anew.
      event.preventDefault();
      const button = event.submitter as HTMLButtonElement | null;
      // The fields are read and handed over before `close`, which would otherwise refuse first.
      // Any other button, or none, counts as a refusal.
      if (button?.value === 'yes') agree(new FormData(event.target as HTMLFormElement));
      close();
    });
    document.body.append(cover);
  });
}

/** As with the real apps, it is the paying app that tells the server of the payment. */
export async function playPayment(title: string, color: string, request: Record<string, string>) {
  if (process.env.EXPO_PUBLIC_SANDBOX !== '1') throw new NotInBuild(title);
  // An amount of '12.5' is shown as 12.50. Only the last button has the value "yes"; the other two
  // make this line throw.
  await playSheet(
    title,
    color,
    `<p>向Tavimo付款（演示环境，不会真实扣款）</p>
    <output>￥${Number(request.amount).toFixed(2)}</output>
    <footer><button>取消</button><button>模拟失败</button><button value="yes">立即付款</button></footer>`,
  );
  // The default '/v1/' turns into '/sandbox/act'.
  const door = (process.env.EXPO_PUBLIC_API_BASE ?? '/v1/').replace(/v1\/$/, 'sandbox/act');
  const body = JSON.stringify({ do: 'payOutside', prepayId: request.prepayId });
  const { ok } = await fetch(door, { method: 'POST', body });
  // `fetch` resolves for an error status too, so that is turned into a failure here.
  if (!ok) throw new Error('the payment was refused');
}
