/*
 * Settles in which role freight is ordered, and supplies the drawer that shows the customer, lists
 * that role's pages and switches the role. The role is kept in device storage and sent to the
 * server, whose answer overwrites it and fills the state. A switch takes the same path: the new
 * role is saved first and then asked for.
 */
import { useRef, useState } from 'react';

import { consumerRoles, type Consumer, type ConsumerRole } from '@/api/delivery/deliveryIssuing';
import { useSubmit } from '@/core/input/useSubmit';
import type { IconName } from '@/core/look/IconFont';
import { openAgreement } from '@/core/navigation/openAgreement';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ensureDeviceId } from '@/core/net/signIn';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { showSystemToast } from '@/core/systemToast';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { switchFor } from './roleSwitch';

const key = 'deliveryConsumerRole';

export async function openFreightOrders(nav: Nav, deliveryConsumerRole: ConsumerRole) {
  await ensureDeviceId();
  nav.open('FastSendOrderList_c', { source: 'f_c', deliveryConsumerRole });
}

type Entry = { name: string; icon: IconName; run: (nav: Nav, role: ConsumerRole) => unknown };

const orders: Entry = { name: '我的订单', icon: 'icon_dingdan1', run: openFreightOrders };
const charges: Entry = {
  name: '收费标准',
  icon: 'icon_shoufei',
  run: (nav) => nav.open('ChargeStandardPage'),
};
const terms: Entry = {
  name: '企业合作协议',
  icon: 'icon_shouce',
  run: (nav) => openAgreement(nav, 4),
};

/**
 * The drawer reports only the index of the pressed row, which is looked up in the same list, so
 * the order here is free to change.
 */
const menus: Record<ConsumerRole, Entry[]> = {
  [consumerRoles.personal]: [
    orders,
    charges,
    { name: '用户协议', icon: 'icon_shouce', run: (nav) => openAgreement(nav, 2) },
  ],
  [consumerRoles.company]: [
    orders,
    { name: '企业管理', icon: 'gengduo', run: (nav) => nav.open('BusinessAdministrationPage') },
    { name: '企业账单', icon: 'zhangdan1', run: (nav) => nav.open('CompanyOrderList') },
    charges,
    terms,
  ],
  [consumerRoles.staff]: [orders, charges, terms],
};

/** Asks for the stored role, and stores the one that the server grants. */
async function askForRole() {
  const deliveryConsumerRole = (await DeviceStorage.get<number>(key)) ?? consumerRoles.personal;
  const { data } = await HttpClient.get('delivery/common/deliveryConsumerInit', {
    deliveryConsumerRole,
  });
  // An answer without data leaves the stored role as it was.
  if (data) await DeviceStorage.save(key, data.deliveryConsumerRole);
  return data;
}

/** Whether freight is ordered in person or for a company, and the drawer that changes it. */
export function useConsumer() {
  const nav = useNav();
  const [consumer, setConsumer] = useState<Consumer>();
  const handle = useRef<DrawerHandle>(null);
  const role = consumer?.deliveryConsumerRole ?? consumerRoles.personal;

  async function readRole() {
    const granted = await askForRole();
    if (granted) setConsumer(granted);
    // Returned as well as stored, because openDrawer can't see the new state in the render it was
    // called from.
    return granted;
  }

  const [switchRole] = useSubmit(async () => {
    // Asks afresh instead of using the state, since an application may have been decided in the
    // meantime.
    const asked = await askForRole();
    if (!asked) return;
    const next = switchFor(asked);
    if (next.toast) showSystemToast(next.toast);
    if (next.opens) nav.open(next.opens);
    if (next.review) {
      // Only a refusal passes approvalRecommend on; otherwise the note is false, and spreading it
      // adds nothing.
      const note = next.review === '审核失败' && { approvalRecommend: asked.approvalRecommend };
      nav.open('AuditingPage', { title: '申请企业认证', status: next.review, ...note });
    }
    if (next.role === undefined) return;
    // Must come before readRole, which takes the role to ask for from storage. If the server
    // grants a different one, that one replaces it.
    await DeviceStorage.save(key, next.role);
    await readRole();
  });

  const drawer = (
    <PopRightView
      ref={handle}
      userInfo={consumer}
      listData={menus[role]}
      foot={{
        label: role === consumerRoles.personal ? '切换至企业版' : '切换至个人版',
        press: switchRole,
      }}
      onClickListNav={(index) => {
        handle.current?.hide();
        menus[role][index]?.run(nav, role);
      }}
    />
  );

  // Asks again if the screen's own question went unanswered.
  const [openDrawer] = useSubmit(async () => {
    const known = consumer ?? (await readRole());
    // The answer may take a while, so the drawer shows only if this screen is still in front, and
    // only for a customer with a nickname.
    if (known?.userNickName && nav.isInFront()) handle.current?.show();
  });

  return { role, readRole, drawer, openDrawer };
}
