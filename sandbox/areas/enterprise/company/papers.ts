/*
 * Draws two papers for a company: a QR code as a PNG and a bill as a complete HTML page. drawBill
 * puts the page together from plain strings, with row building each table line and escaping its
 * cells, so the texts of a ride reach the table only through it.
 */
import { encode } from 'uqr';

import type { Bill, Ride } from '@/api/enterprise/companyBills';
import { draw, escape } from '@/sandbox/areas/common/pages';
import { drawPng } from '@/sandbox/server/png';

const dot = 16;

/** With the white margin that scanners need. */
export function drawQrCode(text: string) {
  const { data, size } = encode(text, { ecc: 'M', border: 4 });
  // A module becomes a square of 16 by 16 pixels: the pixel at x = 40 falls in column 40 / 16 =
  // 2.5, rounded down to 2. The matrix holds rows first, hence y before x.
  return drawPng(size * dot, (x, y) =>
    data[Math.floor(y / dot)]![Math.floor(x / dot)] ? 0x000000 : 0xffffff,
  );
}

const row = (tag: 'th' | 'td', cells: string[]) =>
  `<tr>${cells.map((cell) => `<${tag}>${escape(cell)}</${tag}>`).join('')}</tr>`;

/**
 * The six cells stand in the order of the headings in drawBill, so both lists have to change
 * together.
 */
const rideRow = (ride: Ride) =>
  row('td', [
    ride.createTimeStr.slice(5),
    ride.createUserName,
    ride.driverName,
    ride.vehicleTypeName,
    ride.totalDistance,
    ride.orderRealPayAmountStr,
  ]);

export const drawBill = (bill: Bill, rides: Ride[]) =>
  draw(
    `企业用车账单 ${bill.enterpriseBillNum}`,
    `
  body { max-width: 720px; margin: 0 auto; padding: 12px; font: 13px/1.8 system-ui, sans-serif; color: #262626 }
  h1 { font-size: 19px; text-align: center }
  table { width: 100%; border-collapse: collapse; font-size: 12px }
  th, td { padding: 6px 3px; border-bottom: 1px solid #ededed; text-align: left }
  th { background: #f5f5f5 }
  tr > :last-child, h2 { text-align: right }
  h2 { font-size: 15px }`,
    `<h1>Tavi拉货企业用车账单</h1>
<p>企业名称：${escape(bill.enterpriseName)}<br>
账单编号：${bill.enterpriseBillNum}<br>
账单周期：${bill.vehicleStartTimeStr} — ${bill.vehicleEndTimeStr}<br>
支付状态：${bill.paymentStatus ? '已支付' : '未支付'}</p>
<table>
${row('th', ['时间', '发件人', '司机', '车型', '里程', '金额(元)'])}
${rides.map(rideRow).join('\n')}
</table>
<h2>用车${bill.useCarTimes}次，合计￥${bill.billAmountStr}</h2>`,
  );
