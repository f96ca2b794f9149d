/*
 * Drives one resident's account through the settings screens until the account is ended, then
 * checks that the town finds nobody by phone or by address. The steps build on each other: the
 * address bound first is the one logged in with later, using the login password set in between.
 * Codes are read out of the sandbox town, so no message has to arrive.
 */
import assert from 'node:assert/strict';

import { findPerson } from '@/sandbox/books/people';
import { codesOf } from '@/sandbox/server/door';
import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

const phone = '13800000003';
/**
 * An =, + or & put unescaped into a query would be read as something else, so binding and login
 * have to carry the address encoded.
 */
const address = 'zhang=san+1&x@mail.cn';

/** Binds an address, sets a payment password, changes the login password, and ends the account. */
const journey: Journey = async ({ page, app }) => {
  const { see, tap, tapLabel, back, open, answered } = handsOn(page);
  const type = async (placeholder: string, typed: string) => {
    await page.getByPlaceholder(placeholder, { exact: true }).tap();
    await page.keyboard.type(typed);
  };
  // The countdown, such as 59s, shows that the tap took; the wait for answers comes before the
  // town is read, because an empty list of codes would throw here.
  const receiveCode = async (account: string) => {
    await tap('获取验证码');
    await see(/^\d+s$/);
    await answered();
    return codesOf(app.town, account)[0]!.code;
  };
  // A locator is looked up anew at each use, so this one serves both arrivals at the login page.
  const loginPage = page.getByPlaceholder('请输入手机号码/邮箱地址').filter({ visible: true });

  await restartAs(page, app, phone);
  await open('SettingPage');
  await tap('账户与安全');
  await tap('绑定邮箱');
  await type('请输入需要绑定的邮箱号码', address);
  await type('请输入邮箱验证码', await receiveCode(address));
  await tap('确定绑定');
  // The part before the @ keeps its first and last three characters: zhang=san+1&x becomes
  // zha****1&x.
  await see('zha****1&x@mail.cn');
  await back();

  await tap('支付设置');
  await page.getByLabel('密码使用状态').tap();
  await tap('设置支付密码');
  await type('请输入短信验证码', await receiveCode(phone));
  await type('请输入密码', '112233');
  await type('请再次输入密码', '112233');
  await tap('确定');
  await tap('修改支付密码');
  await type('请输入原支付密码', '112233');
  await type('请输入新支付密码', '445566');
  await type('请再次输入新支付密码', '445566');
  await tap('确定');
  await see('支付密码修改成功');
  await back();

  await tap('账户与安全');
  await tap('修改登录密码');
  await type('请输入短信验证码', await receiveCode(phone));
  await type('请输入新登录密码', '654321');
  await type('请再次输入新登录密码', '654321');
  await tap('确定修改');
  await loginPage.waitFor();

  await open('PhonePasswordLoginPage', { userAccount: address });
  await tapLabel('密码');
  await page.keyboard.type('654321');
  await tap('登录');
  await tap('我的');
  await tapLabel('设置');
  await tap('账户与安全');
  await tap('注销账号');
  await page.getByRole('checkbox', { name: '已阅读并同意用户注销协议' }).tap();
  await tap('下一步');
  // The code goes to the phone although the login was by address.
  await type('请输入短信验证码', await receiveCode(phone));
  await tap('验证');
  await page.getByRole('button', { name: '确认注销' }).tap();
  await loginPage.waitFor();
  assert.equal(findPerson(app.town, phone), undefined);
  assert.equal(findPerson(app.town, address), undefined);
  await page.reload();
  await see('同意');
};

export default journey;
