/*
 * Settles the partners: an approved agent, the main broker and 24 more brokers, all 450 days back,
 * then applicants who stand at each of the other progresses. formsOf prepares the papers and
 * carryTo replays the steps of the real procedure with apply, approve and reject. The applications
 * module is imported for its approval hook, which enters the brokers in their book; without it
 * brokerOf would have nobody to find.
 */
import { applyProgresses, type ApplyProgress } from '@/api/enterprise/agents';
import { apply, approve, reject, type Application } from '@/sandbox/books/applications';
import { brokerOf } from '@/sandbox/books/brokers';
import { personOf } from '@/sandbox/books/people';
import { samplePapers } from '@/sandbox/books/places/seedStations';
import { ids, numbered, settle } from '@/sandbox/books/residents';
import { asOf, day } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import './applications';

/** Those whose applications, as agent and as broker alike, stand at each progress. */
export const applicants = {
  1: ids.pending,
  2: '15102',
  3: ids.refused,
  4: '15104',
  6: '15106',
} as const;

// Name, portrait, stars, years in the trade, and what in.
const brokers = `
邵伟东 15 10 9 建材和钢材运输
顾雅琴 28 9 6 连锁超市的门店补货
梁志远 4 9 7 家具配送和上楼安装
夏梦洁 46 10 4 四季青服装市场的打包发货
董建平 2 8 15 五金机电的厂区短驳
卢小燕 33 8 3 鲜花绿植的清晨配送
崔浩然 7 7 2 电商仓库之间的调拨
汪丽萍 3 9 8 餐饮食材的冷链配送
谭永刚 47 8 11 工地设备的转场
邹佳慧 42 9 5 会展物料的进场和撤场
石磊 51 6 3 办公室搬迁
贺春梅 35 10 12 茶叶和土特产的旺季发运
龚子豪 37 7 2 生鲜水果的批发市场提货
严淑芬 40 8 7 药店和诊所的日常补货
万国庆 38 9 18 印刷品和纸张运输
尹晓彤 49 8 4 图书和教具的进校配送
孟凡超 22 7 6 汽车配件的同城急送
白露 1 9 5 酒店布草的收送
秦大伟 5 8 10 瓷砖卫浴的送货到户
乔安娜 58 6 1 婚庆和活动器材的运送
侯俊杰 8 9 6 家电的以旧换新取送
温婷婷 6 8 3 烘焙原料的定时配送
毛振华 29 7 9 园林苗木运输
康明辉 18 10 8 酒水饮料的经销商配送`;

const region = {
  provinceId: '330000',
  provinceName: '浙江省',
  cityId: '330100',
  cityName: '杭州市',
  areaId: '330106',
  areaName: '西湖区',
};

/**
 * The const assertion keeps haveExperience typed as the literal 1 instead of any number. Name and
 * phone come from the person's record, so the user must be settled first.
 */
function formsOf(town: Town, userId: string, detailAddress: string) {
  const { userNickName: contactUser, phone: contactPhone } = personOf(town, userId);
  return {
    enrolment: { contactUser, contactPhone, haveExperience: 1, offerProposal: '' },
    materials: {
      contactUser,
      contactPhone,
      address: { ...region, townId: '330106005', townName: '翠苑街道', detailAddress },
      card: {
        positivePictureUrl: samplePapers.idFront,
        negativePictureUrl: samplePapers.idBack,
        holdPictureUrl: picture('paper-id-held.webp'),
      },
    },
  } as const;
}

/**
 * Goes through the steps in order and stops at the progress asked for. For 3 the enrolment is
 * handed in and rejected; for 6 it is approved, the materials are handed in, and those are
 * rejected.
 */
function carryTo<Kind extends 'agent' | 'broker'>(
  town: Town,
  progress: ApplyProgress,
  handIn: (round: number) => Application<Kind>,
) {
  const enrolled = handIn(1);
  if (progress === applyProgresses.firstPending) return;
  if (progress === applyProgresses.firstRefused) return reject(town, enrolled, '暂不符合招募条件');
  approve(town, enrolled);
  if (progress === applyProgresses.firstApproved) return;
  // Progress 4 meets neither condition below, so its materials stay under review.
  const completed = handIn(2);
  if (progress === applyProgresses.lastApproved) approve(town, completed);
  if (progress === applyProgresses.lastRefused) reject(town, completed, '身份证与报名信息不符');
}

function seedAgent(town: Town, userId: string, progress: ApplyProgress) {
  const forms = formsOf(town, userId, '文一路298号物华大厦806室');
  const enrolment = { ...forms.enrolment, teamSize: '12', region };
  const materials = { ...forms.materials, licence: samplePapers.licence };
  // The licence makes this agent a company, since areaAgentApplyInfo reads the type from it.
  carryTo(town, progress, (round) =>
    apply(town, userId, 'agent', { enrolment, ...(round > 1 && { materials }) }, { round }),
  );
}

/**
 * Without an avatar of its own a broker takes the portrait in the person's record, which is read
 * only in that case. The achievements also serve as the profile in the enrolment.
 */
function seedBroker(
  town: Town,
  userId: string,
  progress: ApplyProgress,
  achievements = '在货运公司做过三年调度，熟悉杭州各区的限行和装卸。',
  avatar = personOf(town, userId).userAvatarUrl,
) {
  const forms = formsOf(town, userId, '学院路77号黄龙国际中心B座512室');
  const enrolment = { ...forms.enrolment, personalProfile: achievements };
  const materials = { ...forms.materials, avatar, achievements };
  // Spreading false adds nothing, so the first round carries no materials, and its approval does
  // not yet admit the broker.
  carryTo(town, progress, (round) =>
    apply(town, userId, 'broker', { enrolment, ...(round > 1 && { materials }) }, { round }),
  );
}

export function seedPartners(town: Town) {
  // Far enough back to come before the agent's seeded income, whose fourteen months span less than
  // 430 days.
  asOf(town, town.now() - 450 * day, () => {
    seedAgent(town, ids.agent, 5);
    const pastWork =
      '从事同城货运十二年，带过三十辆车的车队。长期为建材、五金和食品企业安排用车，去年经手两千余趟，无一货损。';
    seedBroker(town, ids.broker, 5, pastWork, numbered('avatar', 31));
    for (const [index, row] of brokers.trim().split('\n').entries()) {
      // The columns are parted by single spaces, so a trade must not contain one or its end would
      // be lost. The first row gives portrait 15, 10 stars and 9 years.
      const [name = '', portrait, stars, years, trade] = row.split(' ');
      const avatar = numbered('avatar', Number(portrait));
      const { userId } = settle(town, String(15_001 + index), name, avatar);
      seedBroker(town, userId, 5, `从业${years}年，主要负责${trade}。`);
      // Has to follow seedBroker, because the broker's entry exists only once the second round is
      // approved.
      brokerOf(town, userId)!.starLevel = Number(stars);
    }
  });

  // Only these three are new to the town; progress 1 and 3 belong to residents with fixed ids.
  settle(town, applicants[2], '罗文斌', numbered('avatar', 44));
  settle(town, applicants[4], '方晓琳', numbered('avatar', 24));
  settle(town, applicants[6], '任德发', numbered('avatar', 20));
  // Progress 5 is left out because the agent and the brokers above have it already. These
  // applications are made outside asOf, so they date from now.
  for (const progress of [1, 2, 3, 4, 6] as const) {
    seedAgent(town, applicants[progress], progress);
    seedBroker(town, applicants[progress], progress);
  }
}
