/*
 * Fills a new town with chats for the demo residents, plus one report about a chat user. Each talk
 * is written line by line through the same functions that serve live messages, with the town's
 * clock set back for each line. Whether a talk ends up read or unread for its first party depends
 * on the helper used: one leaves the last answer unread, the other marks the talk as read
 * afterwards. Cards and pictures are built by the chat handlers' own helpers.
 */
import { roles } from '@/api/common/roles';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import {
  openChat,
  readChat,
  sellerParty,
  sendMessage,
  userParty,
  type Party,
  type Said,
} from '@/sandbox/books/social/chats';
import { fileReport, reportModules } from '@/sandbox/books/social/reports';
import { asOf, day, hour, minute } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { cardOf, pictureMessage } from './chat';
import { dailyTalk, groupOrder, neighbourTalks, stationQuestions, stationTalks } from './chatTexts';

/** One sitting that ended `ago`. A text that begins with ">" is the second party's. */
function talk(town: Town, [one, other]: Party[], ago: number, lines: readonly (string | Said)[]) {
  const chat = openChat(town, one!, other!);
  const end = town.now() - ago;
  // Lines are spaced 40_000 apart and counted back from the end: three lines are stamped end -
  // 80_000, end - 40_000 and end.
  for (const [index, line] of lines.entries()) {
    const answers = typeof line === 'string' && line.startsWith('>');
    const from = answers ? other! : one!;
    asOf(town, end - (lines.length - 1 - index) * 40_000, () => {
      // The writer reads before answering, so earlier lines do not stay unread for someone who has
      // plainly replied to them. What follows a party's own last line is left unread for that
      // party.
      readChat(chat, from);
      sendMessage(town, chat, from, answers ? line.slice(1) : line);
    });
  }
  return chat;
}

const cloud = (userId: string) => userParty(userId, roles.cloudStore);

export function seedChats(town: Town) {
  const seller = (id: string) => sellerParty(town, id);
  // Gives a list of one card, or an empty one if the seller has no goods, so that spreading it
  // into the lines works in both cases.
  const card = (sellerId: string) => goodsOf(town, sellerId).slice(0, 1).map(cardOf);
  const [customer, station] = [userParty(ids.customer), seller('7006')];
  // Takes the same arguments as talk and then reads the chat as the first party, the first entry
  // of the second argument.
  const read = (...said: Parameters<typeof talk>) => readChat(talk(...said), said[1][0]!);

  const friends = [customer, cloud(ids.secondCustomer)];
  // Runs from the oldest day to the newest so that messages are added in order of time. Day 7 ends
  // 7 days and 2 hours ago; the texts repeat once the list is used up.
  for (let days = 110; days > 0; days--) {
    talk(town, friends, days * day + (days % 5) * hour, dailyTalk[days % dailyTalk.length]!);
  }
  read(town, friends, 3 * hour, [
    pictureMessage(picture('post-05.webp')),
    '刚拍的，给你看看',
    '>拍得真不错！你上次说的那个在哪儿买的？',
    ...card('7006'),
    '就是这个，楼下服务站自提',
    '>好嘞，我也下一单',
  ]);

  // Uses talk, not read, so the station's two closing answers stay unread for the customer.
  talk(town, [customer, station], 20 * minute, [
    ...card('7006'),
    '你好，这个今天下单几点能取？',
    '>您好，下午四点以后就可以来站里取了',
    '>我们晚上九点半关门，来不及也可以送上门',
  ]);
  talk(town, [customer, userParty(ids.rider, roles.rider)], 5 * hour, [
    '师傅，文件袋放在前台了',
    '>取到了，大概二十分钟送到',
  ]);
  talk(town, [customer, cloud(neighbourIds[3]!)], 8 * hour, groupOrder);
  read(town, [customer, userParty(ids.driver, roles.driver)], day + hour, [
    '>您好，小区地库限高多少？',
    '两米二，面包车能进',
    '>好的，我停在三号电梯口',
  ]);
  read(town, [customer, userParty(ids.landlord, roles.landlord)], day + 4 * hour, [
    pictureMessage(picture('room-02.webp')),
    '请问这套还在吗？可以养猫吗？',
    '>还在的，养猫可以。周六上午方便来看房吗？',
  ]);
  read(town, [customer, seller(ids.cloudStore)], 2 * day, [
    '可以备注周末再发货吗？',
    '>可以的，下单时留言就行',
  ]);

  const stranger = neighbourIds.at(-1)!;
  // The only line comes from the second party, the stranger, and stays unread. The report below
  // names the same stranger as its source and receiver, but a neighbour sends it.
  talk(town, [cloud(ids.customer), userParty(stranger)], 2 * day + hour, [
    '>内部优惠券要吗？先转定金就能留名额',
  ]);
  fileReport(town, {
    reportModule: reportModules.chatUser,
    sourceId: stranger,
    senderId: neighbourIds[0]!,
    senderRole: roles.cloudStore,
    receiverId: stranger,
    receiverRole: roles.customer,
    reportTypeId: '1',
    reportReason: '私信里让人先转定金',
    pictures: [],
  });

  // The first talk is 3 days old and with station 7008, the next 6 days old and with 7009; as many
  // stations must exist as there are talks.
  for (const [index, lines] of stationTalks.entries()) {
    read(town, [customer, seller(String(7008 + index))], (3 + 3 * index) * day, lines);
  }
  for (const [index, lines] of neighbourTalks.entries()) {
    const other = userParty(neighbourIds[5 + index]!);
    read(town, [cloud(ids.customer), other], (4 + index) * day + hour, lines);
  }

  // Here the neighbours are the first party and the station the one asked: the first question is 1
  // hour old, the second 10 hours.
  for (const [index, lines] of stationQuestions.entries()) {
    talk(town, [userParty(neighbourIds[20 + index]!), station], (1 + 9 * index) * hour, lines);
  }
  const supplierId = town.suppliers[0]!.id;
  talk(town, [station, seller(supplierId)], 6 * hour, [
    ...card(supplierId),
    '这款再订五十件，周五前能到吗？',
    '>有现货，今天下单明天就发',
  ]);
}
