/*
 * Plays three ways into an account in the browser: a sign-up with a mail address, a forgotten
 * password, and a first WeChat login that gets bound to a phone number. The three run in one page
 * and share one sandbox town, from which the test reads the codes that were sent and the calls
 * that were heard. Reaching the tabs marks the end of each part.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { codesOf } from '@/sandbox/server/door';
import { swipe } from '@/tools/finger';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';

/** Drags the knob to the right by a finger. */
async function slide(page: Page, distance: number) {
  const { x, y } = (await page.getByTestId('slide-knob').boundingBox())!;
  await swipe(page, [x + 20, y + 20], [x + 20 + distance, y + 20]);
}

const journey: Journey = async ({ page, app: { town } }) => {
  const { text, see, tap, label, tapLabel, open, answered } = handsOn(page);
  const asked = (path: string) => town.heard.filter((call) => call.path === path);
  const newestCode = (account: string) => codesOf(town, account)[0]!.code;
  async function typeDigits(field: '密码' | '验证码', digits: string) {
    await tapLabel(field);
    // One Backspace for each character already there, so digits left from an earlier try don't mix
    // with the new ones.
    for (let left = (await label(field).inputValue()).length; left > 0; left--) {
      await page.keyboard.press('Backspace');
    }
    await page.keyboard.type(digits);
  }

  await tap('同意');
  // On a slow machine the guide has ended by itself.
  await text(/^跳过/).or(label('账号')).first().tap();

  // Someone new, with an address that a query could tear apart.
  const address = 'zhang=san+1&x@mail.cn';
  await page.getByLabel('账号').fill(address);
  const knob = page.getByTestId('slide-knob');
  const start = await knob.boundingBox();
  // 34 px less than the full slide below: the knob has to go back to where it began.
  await slide(page, 266);
  assert.deepEqual(await knob.boundingBox(), start);
  // The wait starts together with the slide, so a message that shows only briefly isn't missed.
  // The distance is enough now, but the agreement is unticked, so the knob returns again.
  await Promise.all([see('请阅读并同意平台协议'), slide(page, 300)]);
  assert.deepEqual(await knob.boundingBox(), start);
  // Neither slide so far may have reached the server.
  assert.equal(asked('user/userAccountCheck').length, 0);
  await page.getByRole('checkbox').check();
  await Promise.all([see('验证通过'), slide(page, 300)]);
  await see(`已发送随机验证码至${address}`);
  const code = newestCode(address);
  // Certain to be wrong: 1111 is typed unless that is the real code, and then 2222.
  await typeDigits('验证码', code === '1111' ? '2222' : '1111');
  await see('验证码错误或已失效');
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), code);
  await page.getByLabel('验证码').tap();
  await page.keyboard.press('Control+V');
  await see('设置密码');
  await typeDigits('密码', '246810');
  await page.context().setOffline(true);
  await tap('确定');
  await see('网络连接错误，请稍后重试');
  await page.context().setOffline(false);
  await tap('确定');
  await page.getByRole('tab').first().waitFor();
  // The login is written behind: a reload in the same instant would come before it.
  await answered();
  // The tabs have to come back without a second login, so the first one must have been stored.
  await page.reload();
  await page.getByRole('tab').first().waitFor();

  // Someone known who forgot the password.
  const phone = '13800000002';
  await open('LoginPage');
  await page.getByLabel('账号').fill(phone);
  await page.getByRole('checkbox').check();
  await slide(page, 300);
  await see('忘记密码');
  await typeDigits('密码', '000000');
  await tap('登录');
  await see('密码错误，请重新输入');
  await tap('忘记密码');
  await see(`已发送随机验证码至${phone}`);
  await typeDigits('验证码', newestCode(phone));
  await see('重置密码');
  await typeDigits('密码', '135790');
  await tap('确定');
  await see('忘记密码');
  await typeDigits('密码', '135790');
  await tap('登录');
  await page.getByRole('tab').first().waitFor();

  // Someone who comes through WeChat and has no account yet.
  const friend = '13911112222';
  await open('LoginPage');
  await page.getByRole('checkbox').check();
  await tapLabel('微信登录');
  await tap('拒绝');
  await see('登录授权发生错误');
  await tapLabel('微信登录');
  await page.getByRole('radio', { name: '新朋友' }).check();
  await tap('允许');
  await see('微信注册登录');
  await label('账号').fill(friend);
  await tap('获取验证码');
  // keyboard.type writes to whatever has the focus, so the code field must have it first.
  await label('验证码').and(page.locator(':focus')).waitFor();
  await page.keyboard.type(newestCode(friend));
  await tap('完成绑定');
  await page.getByRole('tab').first().waitFor();
  assert.ok(town.people.some((person) => person.phone === friend));
};

export default journey;
