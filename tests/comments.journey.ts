/*
 * Checks that a new comment comes into sight when its writer was reading far down the list. It is
 * done once in the sheet over the post list and once on the details screen, by the same steps.
 */
import assert from 'node:assert/strict';

import { ids } from '@/sandbox/books/residents';
import { addComment } from '@/sandbox/books/social/posts';
import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Comments from far down a post's sheet, and from far down its details. */
const journey: Journey = async ({ page, app }) => {
  const { text, tap, open } = handsOn(page);
  for (const post of app.town.posts) {
    // With 20 more comments on each post, the 12th lies well down the list whichever post is
    // opened.
    for (let number = 1; number <= 20; number++)
      addComment(app.town, post, ids.secondCustomer, `第${number}楼`);
  }
  async function commentFromFarDown(words: string) {
    await text('第12楼')
      .last()
      .evaluate((row) => row.scrollIntoView());
    await tap('壮士请留言');
    await page.getByPlaceholder('壮士请留言').fill(words);
    await tap('发布');
    await text('发布').waitFor({ state: 'detached' });
    await eventually(async () => {
      const inSight = await text(words)
        .last()
        .evaluate((row) => {
          // Probes 5 px inside the row's corner: a row that is covered or outside the viewport
          // isn't the element found there.
          const { x, y } = row.getBoundingClientRect();
          return document.elementFromPoint(x + 5, y + 5) === row;
        });
      assert.ok(inSight, `${words} is in sight`);
    });
  }

  await restartAs(page, app, '13800000001');
  await open('InformationListPage');
  await text(/^查看\d+条评论$/)
    .first()
    .tap();
  await commentFromFarDown('写在弹层里');
  await page.goBack();
  await open('InformationDetailsPage', { newsId: '3001' });
  await text('动态详情').waitFor();
  await commentFromFarDown('写在详情里');
};

export default journey;
