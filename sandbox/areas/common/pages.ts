import { agreements } from '@/sandbox/areas/accounts/agreements';
import { withdrawalRules } from '@/sandbox/areas/orders/withdrawalRules';
import { questions } from '@/sandbox/areas/personal/help/questions';
import { companyIntroduction, memberStrategy } from '@/sandbox/areas/personal/help/texts';
import { announcements } from '@/sandbox/areas/personal/messages/announcements';
import { stationWelcome } from '@/sandbox/areas/station/texts';
import { goodsCatalogue, type CatalogueGoods } from '@/sandbox/books/goods/goodsCatalogue';

export type Page = {
  title: string;
  /** Its own margin, where the app's frame leaves none. */
  edge?: number;
  sections: readonly (readonly [heading: string, text: string])[];
};

/** The pages that the app shows in a frame, by name. */
const pages = new Map<string, Page>(
  agreements.map(({ name, title, clauses }) => [name, { title, sections: clauses }]),
);
pages.set('station-welcome', stationWelcome);
pages.set('withdrawal-rules', withdrawalRules);
for (const text of [...announcements, companyIntroduction, memberStrategy])
  pages.set(text.name, text);

export const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const drawText = ({ title, sections, edge = 4 }: Page) =>
  draw(
    title,
    `
  body { padding: 1px ${edge}px 32px; font: 15px/1.8 system-ui, sans-serif; color: #333 }
  h1 { margin: 20px 0; font-size: 19px; text-align: center; color: #262626 }
  h2 { margin: 24px 0 4px; font-size: 16px; color: #262626 }
  p { margin: 0; text-align: justify }`,
    `<h1>${escape(title)}</h1>
${sections
  .map(
    ([heading, text], index) => `<h2>${index + 1}. ${escape(heading)}</h2>\n<p>${escape(text)}</p>`,
  )
  .join('\n')}`,
  );

/** What a seller shows of a product below its data. */
const drawGoods = ({ name, intro, pictures }: CatalogueGoods) =>
  draw(
    name,
    'img { display: block; width: 100% }',
    [...intro, ...pictures].map((file) => `<img src="../pictures/${file}" alt="">`).join('\n'),
  );

/** Without its question, which the app shows above it. */
const drawAnswer = ({ title, answer }: (typeof questions)[number]) =>
  draw(
    title,
    'body { padding: 1px 0; font: 15px/1.8 system-ui, sans-serif; color: #555 }',
    `<p>${escape(answer)}</p>`,
  );

export const draw = (title: string, style: string, body: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title>
<style>
  body { margin: 0 }
  ${style.trim()}
</style>
<body>
${body}
<script>
  // In a phone's web view the parent is the page's own window.
  const tellHeight = () => window.parent.postMessage(String(document.body.offsetHeight), '*');
  new ResizeObserver(tellHeight).observe(document.body);
  // Some phones listen only once the page has loaded.
  window.addEventListener('load', () => setTimeout(tellHeight, 300));
</script>
`;

export function findPage(name: string) {
  const found = pages.get(name);
  if (found) return drawText(found);
  const question = questions.find(({ pageName }) => pageName === name);
  if (question) return drawAnswer(question);
  const goods = goodsCatalogue.find(({ slug }) => name === `goods-${slug}`);
  return goods && drawGoods(goods);
}
