/*
 * Lists one side's fleet requests and lets the driver answer those still waiting for him. The rows
 * start from the data handed over by navigation and are replaced by the server's list on refresh,
 * when the data is in doubt, and after an answer. Tapping a row puts its request into `opened`,
 * which mounts the answer sheet; the sheet's answer goes through `useSubmit`.
 */
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';

import { RequestState, type FleetRequest } from '@/api/delivery/fleets';
import { useSubmit } from '@/core/input/useSubmit';
import type { ScreenProps } from '@/core/navigation/screen';
import { useDoubt } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { VehicleList } from '../vehicles/VehicleList';
import { VehicleRow } from '../vehicles/VehicleRow';
import { AnswerSheet } from './AnswerSheet';
import { asCaptain, asMember, requestStateText } from './fleetSides';

/** The requests of one side; those that wait for this driver can be answered. */
export default function VehicleManageRequestPage({
  params,
}: ScreenProps<'VehicleManageRequestPage'>) {
  // The page title picks the side, so the opener must pass the exact text from
  // `asCaptain.requests.title`. Another title falls through to the member's side.
  const side = params.title === asCaptain.requests.title ? asCaptain : asMember;
  const [requests, setRequests] = useState(params.data);
  const [opened, setOpened] = useState<FleetRequest>();

  async function reload() {
    const reply = await HttpClient.get(side.requests.path, {});
    // A failed reload keeps the rows already shown.
    if (reply.state === 200) setRequests(reply.data);
  }
  // The sheet closes first, because the fresh list may no longer hold its request in that state.
  useDoubt(() => {
    setOpened(undefined);
    void reload();
  });

  const [answer] = useSubmit(async (id: string, confirms: boolean) => {
    // The flag runs against intuition: 0 confirms and 1 refuses.
    const reply = await HttpClient.post('vehicle/motorcade/confirmOrRefuseApply', {
      id,
      confirmOrRefuse: confirms ? 0 : 1,
    });
    // On failure the sheet stays open, so the driver can answer again.
    if (reply.state !== 200) return;
    setOpened(undefined);
    ToastComponent.show(confirms ? '已确定' : '已拒绝');
    await reload();
  });

  return (
    <>
      <VehicleList rows={requests} onRefresh={reload} emptyText={side.requests.emptyText}>
        {(request) => (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.9}
            disabled={request.applyState !== RequestState.toAnswer}
            onPress={() => setOpened(request)}
          >
            <VehicleRow
              img={side.row(request).img}
              name={side.requests.nameOf(request)}
              carName={request.updateTime}
              statusText={requestStateText(side, request.applyState)}
            />
          </TouchableOpacity>
        )}
      </VehicleList>
      {opened && (
        <AnswerSheet
          side={side}
          request={opened}
          onAnswer={(confirms) => answer(opened.id, confirms)}
          onClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
}
