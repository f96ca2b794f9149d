import type { Page } from 'playwright-core';

/** Clocks go on, and a field's cross goes with the cursor. */
const wordsIn = (text: string) =>
  text
    .replace(/[\uE000-\uF8FF\s]+/g, ' ')
    .replace(/\d+/g, '0')
    .trim();

/** Types, ticks and scrolls in what is in front, as somebody does who then goes elsewhere. */
const fillIn = (page: Page) =>
  page.evaluate(() => {
    const inSight = [...document.querySelectorAll<HTMLElement>('*')].filter((element) =>
      element.checkVisibility(),
    );
    const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
    for (const field of inSight) {
      if (!(field instanceof HTMLInputElement) || field.readOnly) continue;
      setValue.call(field, `${field.value}12`);
      field.dispatchEvent(new Event('input', { bubbles: true }));
    }
    inSight.find((box) => box.getAttribute('aria-checked') === 'false')?.click();
    for (const part of inSight) {
      if (/auto|scroll/.test(getComputedStyle(part).overflowY)) part.scrollTop = 150;
    }
  });

/** What a person would miss if it weren't there on the return. */
const lookAt = (page: Page) =>
  page.evaluate(() => {
    const inSight = [...document.querySelectorAll('*')].filter((part) => part.checkVisibility());
    const every = (tell: (part: Element) => string | number | null | false) =>
      inSight.map(tell).filter(Boolean).join(' ');
    return {
      text: document.body.innerText,
      typed: every((part) => part instanceof HTMLInputElement && part.value),
      ticked: every((part) => part.getAttribute('aria-checked')),
      chosen: every((part) => part.getAttribute('aria-selected')),
      scrolled: every((part) => Math.round(part.scrollTop / 2)),
    };
  });

/** Notes every text that stands there, if only for a moment; gives what tells them. */
async function watch(page: Page) {
  const noted = await page.evaluateHandle(() => {
    const texts = new Set<string>();
    const look = () => {
      texts.add(document.body.innerText);
      frame.next = requestAnimationFrame(look);
    };
    const frame = { texts, next: 0 };
    look();
    return frame;
  });
  return () =>
    noted.evaluate(({ texts, next }) => {
      cancelAnimationFrame(next);
      return [...texts];
    });
}

function difference(before: string, after: string) {
  let at = 0;
  while (before[at] === after[at]) at++;
  const from = Math.max(0, at - 12);
  return `"${before.slice(from, at + 30)}" → "${after.slice(from, at + 30)}"`;
}

/** What lies over the others meanwhile, and can't lie over itself. */
export const cover = 'SetMessagePage';

/** Leaves the screen in front, changes something elsewhere, returns, and tells what isn't as it was. */
export async function leaveAndReturn(page: Page, settle: () => Promise<void>) {
  await fillIn(page);
  await settle();
  const before = await lookAt(page);
  await page.evaluate((route) => window.openRoute(route), cover);
  await settle();
  await page.getByRole('switch').filter({ visible: true }).last().tap();
  const told = page.getByText(/^已(开启|关闭)$/).last();
  await told.waitFor();
  await told.waitFor({ state: 'hidden' });
  const textsMeanwhile = await watch(page);
  await page.getByLabel('返回', { exact: true }).filter({ visible: true }).last().tap();
  await settle();
  const after = await lookAt(page);
  const faults = Object.entries(before).flatMap(([part, text]) => {
    const [was, is] = [wordsIn(text), wordsIn(after[part as keyof typeof after])];
    return is === was ? [] : [`${part} changed on the return: ${difference(was, is)}`];
  });
  const known = [before.text, after.text].map(wordsIn);
  const flicker = (await textsMeanwhile())
    .map(wordsIn)
    .find((text) => !known.includes(text) && !text.includes('APP弹窗通知'));
  if (flicker) faults.push(`flickers on the return: ${difference(known[1]!, flicker)}`);
  return faults;
}
