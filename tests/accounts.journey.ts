import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { codesOf } from '@/sandbox/server/door';
import { swipe } from '@/tools/finger';
import type { Journey } from '@/tools/journeys';

/** Drags the knob to the right by a finger, and tells where it is after that. */
async function slide(page: Page, distance: number) {
  const knob = page.getByTestId('slide-knob');
  const { x, y } = (await knob.boundingBox())!;
  await swipe(page, [x + 20, y + 20], [x + 20 + distance, y + 20]);
  return (await knob.boundingBox())!.x - x;
}

/** Covered screens stay in the page. */
const shown = (found: Locator) => found.filter({ visible: true });

const press = (page: Page, label: string) => shown(page.getByText(label, { exact: true })).tap();

async function typeDigits(page: Page, field: '密码' | '验证码', digits: string) {
  const boxes = shown(page.getByLabel(field, { exact: true }));
  await boxes.tap();
  for (let left = (await boxes.inputValue()).length; left > 0; left--) {
    await page.keyboard.press('Backspace');
  }
  await page.keyboard.type(digits);
}

const journey: Journey = async ({ page, app: { town } }) => {
  const asked = (path: string) => town.heard.filter((call) => call.path === path);
  const newestCode = (account: string) => codesOf(town, account)[0]!.code;

  await press(page, '同意');
  await page.getByText(/^跳过/).tap();

  // Someone new, with an address that a query could tear apart.
  const address = 'zhang=san+1&x@mail.cn';
  await page.getByLabel('账号').fill(address);
  assert.equal(await slide(page, 266), 0);
  assert.equal(await slide(page, 300), 0);
  await page.getByText('请阅读并同意平台协议').waitFor();
  assert.equal(asked('user/userAccountCheck').length, 0);
  await page.getByRole('checkbox').check();
  assert.ok((await slide(page, 300)) > 260);
  await page.getByText(`已发送随机验证码至${address}`).waitFor();
  const code = newestCode(address);
  await typeDigits(page, '验证码', code === '1111' ? '2222' : '1111');
  await page.getByText('验证码错误或已失效').waitFor();
  await page.evaluate((text) => navigator.clipboard.writeText(text), code);
  await page.getByLabel('验证码').tap();
  await page.keyboard.press('Control+V');
  await page.getByText('设置密码').waitFor();
  await typeDigits(page, '密码', '246810');
  await page.context().setOffline(true);
  await press(page, '确定');
  await page.getByText('网络连接错误，请稍后重试').waitFor();
  await page.context().setOffline(false);
  await page.waitForTimeout(3000);
  await press(page, '确定');
  await page.getByRole('tab').first().waitFor();
  await page.reload();
  await page.getByRole('tab').first().waitFor();

  // Someone known who forgot the password.
  const phone = '13800000002';
  await page.evaluate(() => window.openRoute('LoginPage'));
  await page.getByLabel('账号').fill(phone);
  await page.getByRole('checkbox').check();
  await slide(page, 300);
  await page.getByText('忘记密码').waitFor();
  await typeDigits(page, '密码', '000000');
  await press(page, '登录');
  await page.getByText('密码错误，请重新输入').waitFor();
  await press(page, '忘记密码');
  await page.getByText(`已发送随机验证码至${phone}`).waitFor();
  await typeDigits(page, '验证码', newestCode(phone));
  await page.getByText('重置密码').waitFor();
  await typeDigits(page, '密码', '135790');
  await press(page, '确定');
  await shown(page.getByText('忘记密码')).waitFor();
  await typeDigits(page, '密码', '135790');
  await press(page, '登录');
  await page.getByRole('tab').first().waitFor();

  // Someone who comes through WeChat and has no account yet.
  const friend = '13911112222';
  await page.evaluate(() => window.openRoute('LoginPage'));
  const weChat = shown(page.getByLabel('微信登录'));
  await page.getByRole('checkbox').check();
  await weChat.tap();
  await press(page, '拒绝');
  await page.getByText('登录授权发生错误').waitFor();
  await page.waitForTimeout(3000);
  await weChat.tap();
  await page.getByRole('radio', { name: '新朋友' }).check();
  await press(page, '允许');
  await page.getByText('微信注册登录').waitFor();
  await shown(page.getByLabel('账号')).fill(friend);
  await press(page, '获取验证码');
  await shown(page.locator('[aria-label=验证码]:focus')).waitFor();
  await page.keyboard.type(newestCode(friend));
  await press(page, '完成绑定');
  await page.getByRole('tab').first().waitFor();
  assert.ok(town.people.some((person) => person.phone === friend));
};

export default journey;
