/*
 * Measures a long chat in two ways: how long it takes to open until its newest entry is drawn, and
 * how smoothly it flings back to its first. The entries are written straight into the town's books
 * before the page opens the chat.
 */
import type { Page } from 'playwright-core';

import { ids, neighbourIds } from '@/sandbox/books/residents';
import { chatRecord, openChat, sendMessage, userParty } from '@/sandbox/books/social/chats';
import { locate } from '@/sandbox/server/addresses';
import { handsOn } from '../hands';
import type { App } from '../openApp';
import { benchFinger, fling } from './flinging';
import { ms, row } from './measure';

const entries = 500;
/**
 * Lengths vary in a cycle of five: entry 7 repeats the filler twice, entry 500 not at all.
 */
const line = (number: number) => `第${number}句${'，说得长一点'.repeat(number % 5)}`;

/** Opens a long chat, and flings back to its beginning. */
export async function benchChat({ town, address }: App, page: Page) {
  const [me, other] = [userParty(ids.customer), userParty(neighbourIds.at(-1)!)];
  const chat = openChat(town, me, other);
  // Every third entry is the customer's own.
  for (let number = 1; number <= entries; number++) {
    sendMessage(town, chat, number % 3 ? other : me, line(number));
  }
  const item = locate(JSON.stringify(chatRecord(town, chat, me)), address);
  const took = await page.evaluate(
    async ([record, newest]) => {
      const before = performance.now();
      window.openRoute('ChatPage', { item: JSON.parse(record) });
      return (await window.drawn(newest)) - before;
    },
    [item, line(entries)] as const,
  );
  row('a chat of 500 entries opened, until its newest is drawn, 4x', ms(took));
  await page.waitForTimeout(1000);
  const first = handsOn(page).text(line(1));
  // The finger moves down, which brings older entries into view.
  await benchFinger(page, '… flung back to its first', () =>
    fling(page, 140, 680, async () => (await first.count()) > 0),
  );
  await page.context().close();
}
