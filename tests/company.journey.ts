/*
 * Takes a company ride from joining to the paid bill, on an owner's and a staff member's phone.
 * The QR code the owner saves is the picture the staff member picks, the owner then accepts them,
 * and the ride they order lands on the bill the owner pays. The test drives the delivery itself
 * through the sandbox and checks the broker's share and the repayment in the books.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';

import { addressesOf } from '@/sandbox/books/addresses';
import { companyOf } from '@/sandbox/books/companies';
import { billsOf } from '@/sandbox/books/delivery/bills';
import { repaymentOf } from '@/sandbox/books/delivery/rides';
import { balanceOf, yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { act } from '@/sandbox/server/door';
import { carry } from '@/tools/finger';
import { handsOn, secondPhone, type Hands } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

async function switchEdition(hands: Hands) {
  await hands.tap('Tavi拉货');
  await hands.see('个人版');
  // The drawer opens only once the server has told who this is.
  await hands.answered();
  await hands.tap('个人版');
  await hands.tap('切换至企业版');
}

/** Someone joins a company by its saved code and orders a ride; the owner pays the bill. A slow line. */
const journey: Journey = async ({ page, app }) => {
  const { town } = app;
  const owner = handsOn(page);
  await restartAs(page, app, '13800000011');
  const staff = await secondPhone(page, app, '13800000001');
  const company = companyOf(town, ids.companyOwner)!;
  const [sender, , receiver] = addressesOf(town, ids.customer);
  // The broker may have money already, so only the difference is compared later.
  const earned = balanceOf(town, ids.broker);
  town.lag = 300;

  await switchEdition(owner);
  await owner.tap('企业管理');
  await owner.tap('企业二维码');
  // Listens for the download before the tap can start it.
  const [code] = await Promise.all([page.waitForEvent('download'), owner.tap('保存')]);
  await owner.see('已保存到系统相册');
  await page.goBack();

  await switchEdition(staff);
  await staff.tap('验证企业编码');
  const [chooser] = await Promise.all([staff.page.waitForEvent('filechooser'), staff.tap('相册')]);
  // The bytes of the owner's own download, so the saved picture itself has to be readable as a
  // code.
  const buffer = readFileSync(await code.path());
  await chooser.setFiles({ name: code.suggestedFilename(), mimeType: 'image/png', buffer });
  await staff.fill('请输入您的真实姓名', '林小雨');
  await staff.tap('确认');
  await staff.see('成功加入该企业');

  await owner.tap('员工管理');
  await page.getByTestId('staff 林小雨').getByText('同意').tap();
  await owner.see('已同意');
  await owner.back();

  await staff.tap('切换至企业版');
  await staff.see('企业合作协议');
  await staff.page.goBack();
  await staff.tapLabel('发件人');
  await staff.tap(new RegExp(sender!.detailAddress));
  await staff.tapLabel('收件人');
  await staff.tap(new RegExp(receiver!.detailAddress));
  for (const step of ['货物', '家具', '20—40', '长宽高', '确定']) await staff.tap(step);
  await staff.see('3*3*3m');
  await staff.tap('保存');
  await staff.see('家具、3*3*3m...');
  await staff.see(/^预估：\d/);
  await staff.tap('发起订单');
  await staff.page.getByTestId(/^03/).first().waitFor();
  const ride = town.freightOrders.at(-1)!;
  // Each act pushes the delivery on and changes this same ride object, so the loop ends once
  // endedAt is set.
  while (!ride.endedAt) act(town, { do: 'advanceDelivery', orderNum: ride.orderNum });
  // The broker's share is a twentieth: a ride of 6000 cents earns 300.
  assert.equal(balanceOf(town, ids.broker) - earned, Math.round(ride.cents / 20));

  const bill = billsOf(town, company).find(({ num }) => num === ride.billNum)!;
  const amount = yuan(bill.cents);
  // Pulls the owner's screen down by 300 px so that the new bill is fetched.
  await carry(page, [180, 150], [180, 450]);
  await owner.see(amount);
  await owner.tap('去支付');
  const card = page.getByTestId(bill.num);
  await card.getByText(`用车次数：${bill.rides.length}次`).tap();
  await owner.see('发件人：林小雨');
  // The bill opens as a page of its own, in the same browser context.
  const [paper] = await Promise.all([page.context().waitForEvent('page'), owner.tap('下载账单')]);
  await paper.getByText(`合计￥${amount}`).waitFor();
  await paper.getByText('林小雨').waitFor();
  await paper.close();

  for (const step of [`支付账单￥${amount}`, '支付宝', /^确认支付/, '立即付款'])
    await owner.tap(step);
  await owner.see('查看订单');
  await page.goBack();
  await owner.see('账单详情');
  // The pay button has to leave once the bill is settled.
  await owner.text(/^支付账单/).waitFor({ state: 'detached' });
  await owner.back();
  await card.getByText('查看').waitFor();
  await owner.back();
  await owner.see('本月账单');
  await carry(page, [180, 150], [180, 450]);
  await owner.see('0.00');
  assert.ok(repaymentOf(town, company, bill.month).settlementComplete);
};

export default journey;
