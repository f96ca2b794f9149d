/*
 * Shows the company's staff page by page and carries out what the rows ask for. A row's main
 * button calls `manage` directly, while a refusal first waits in `refusing` until it is confirmed
 * in the dialog. Both ways end in the same request, toast and reload.
 */
import { useState } from 'react';

import { manageTypes, type ManageType } from '@/api/enterprise/companyStaff';
import { space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { blue } from '../look';
import { StaffRow } from './StaffRow';

const toasts = {
  [manageTypes.agree]: '已同意',
  [manageTypes.refuse]: '已拒绝',
  [manageTypes.enable]: '已启用',
  [manageTypes.stop]: '已停用',
};

export default function StaffManagementPage() {
  // The id of the applicant about to be refused; undefined means that no dialog is mounted.
  const [refusing, setRefusing] = useState<string>();
  const list = usePagedList({
    load: (page) => HttpClient.get('delivery/enterprise/staff/enterpriseStaffSearch', page),
    rows: (data) => data.pageData,
    keyOf: (member) => member.id,
    endLineFrom: 5,
  });

  async function manage(id: string, manageType: ManageType) {
    const reply = await HttpClient.post('delivery/enterprise/staff/agreeDeliveryEnterpriseStaff', {
      id,
      manageType,
    });
    // Without a 200 there is neither a toast nor a reload, and the caller gets false.
    if (reply.state !== 200) return false;
    ToastComponent.show(toasts[manageType]);
    // The rows choose their buttons by the loaded `staffState`, so without a reload the old button
    // would stay.
    await list.reload();
    return true;
  }

  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        empty={{ img: 'img_no_order', content: '暂无员工...' }}
      >
        {(member) => <StaffRow member={member} manage={manage} askToRefuse={setRefusing} />}
      </PagedList>
      {refusing !== undefined && (
        <ConfirmDialog
          title="拒绝申请"
          content="确定拒绝此申请吗？"
          btnColor={blue}
          action={() => manage(refusing, manageTypes.refuse)}
          onClose={() => setRefusing(undefined)}
        />
      )}
    </Screen>
  );
}
