/*
 * Draws the papers that go with a delivery: a signed receipt lying on a table and two payment
 * codes that differ in title, colour and seed. The receipt is one fixed drawing, while payCode
 * builds its pattern anew from the seed when the picture is drawn. The same seed gives the same
 * pattern, so repeated runs agree.
 */
import { line, place, rect, text, type Content } from '../pictures/kit';
import type { Picture } from './families';
import { scene } from './light';

const ink = '#33363F';
const pen = '#27459B';

const entries = [
  ['货物', '详见订单'],
  ['件数', '与订单一致'],
  ['外观', '已当面查验'],
  ['备注', '已送至指定位置'],
];

const receipt: Content = [
  rect(0, 0, 600, 800, '#B99B78'),
  place(
    62,
    44,
    [
      rect(0, 0, 500, 690, '#FCFBF5', 4),
      text('货物签收回单', 250, 86, { size: 40, fill: ink, weight: 'heavy', anchor: 'middle' }),
      text('Tavimo 同城快送', 250, 128, { size: 20, fill: '#80838C', anchor: 'middle' }),
      entries.map(([label = '', value = ''], at) => [
        text(label, 46, 216 + at * 76, { size: 26, fill: ink }),
        text(value, 150, 216 + at * 76, { size: 26, fill: pen }),
        line(`M40 ${238 + at * 76}H460`, '#C9CBD2', 2),
      ]),
      text('收货人签字', 46, 600, { size: 26, fill: ink }),
      line('M230 590q24-56 30-12t26-10q10 44 34 4t30 8q20-34 30-4t66-8', pen, 4),
    ],
    1,
    2,
  ),
];

/**
 * Three corners of the 29 by 29 grid. An eye is 7 cells wide, and the eighth stays empty as a
 * margin around it.
 */
const isEye = (x: number, y: number) => (x < 8 && (y < 8 || y > 20)) || (x > 20 && y < 8);

/** Looks like a code and says nothing: nobody can pay into it. */
function payCode(title: string, colour: string, seed: number): Content {
  const cell = 12;
  // Three squares of 7, 5 and 3 cells, one inside the other; the white middle one makes the ring.
  const eye = (x: number, y: number) =>
    [7, 5, 3].map((side, ring) =>
      rect(
        (x + ring) * cell,
        (y + ring) * cell,
        side * cell,
        side * cell,
        ring === 1 ? '#FFF' : ink,
      ),
    );
  const dots = Array.from({ length: 29 * 29 }, (_, at) => {
    const [x, y] = [at % 29, Math.floor(at / 29)];
    // The fraction of a scaled sine stands in for chance and darkens about half the cells.
    const dark = (Math.abs(Math.sin(at * 12.9898 + seed)) * 43758.5453) % 1 < 0.5;
    return dark && !isEye(x, y) && rect(x * cell, y * cell, cell, cell, ink);
  });
  return [
    rect(0, 0, 603, 816, colour),
    text(title, 301, 128, { size: 52, fill: '#FFF', weight: 'heavy', anchor: 'middle' }),
    rect(84, 190, 436, 520, '#FFF', 20),
    place(128, 234, [dots, eye(0, 0), eye(22, 0), eye(0, 22)]),
    text('刘师傅货运', 301, 660, { size: 32, fill: ink, anchor: 'middle' }),
  ];
}

export const deliveryPapers = (): Picture[] => [
  { name: 'paper-receipt', draw: () => scene(600, 800, receipt) },
  { name: 'pay-code-wechat', draw: () => scene(603, 816, payCode('微信收款', '#1FAF5B', 1)) },
  { name: 'pay-code-alipay', draw: () => scene(603, 816, payCode('支付宝收款', '#1C7DF2', 2)) },
];
