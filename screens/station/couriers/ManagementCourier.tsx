/*
 * Lets the station tick the express companies it cooperates with and saves the complete set from
 * the header. Both lists are loaded as one, the ticks start from the station's own list, and from
 * the first press on they live in local state.
 */
import { useState } from 'react';

import { useSubmit } from '@/core/input/useSubmit';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { toggled } from '@/widgets/product/ticking/ticks';
import { AllCouriers, CourierTile } from './CourierTiles';

/** Only with both lists: saving the ticks of one alone would drop the station's couriers. */
async function loadChoices() {
  const all = await HttpClient.get('express/info/allExpressInfo', {});
  if (all.state !== 200) return all;
  const own = await HttpClient.get('station/express/allSupportExpress', {});
  if (own.state !== 200) return own;
  // Spreading the second reply keeps its state of 200 around the combined data, so useLoaded gets
  // the shape of an ordinary reply.
  return { ...own, data: { all: all.data, own: own.data.map(({ id }) => id) } };
}

export default function ManagementCourier({ back }: ScreenProps<'ManagementCourier'>) {
  const choices = useLoaded(loadChoices);
  const [chosen, setChosen] = useState<readonly string[]>();
  // Before the first press the ticks follow the loaded list. Afterwards chosen counts, even when
  // it is empty: ?? lets [] stand, so unticking the last courier doesn't bring the old ones back.
  const ticked = chosen ?? choices.data?.own ?? [];

  const [save] = useSubmit(async () => {
    // The header button is there before the lists are, so a press that comes too early must send
    // nothing.
    if (!choices.data) return;
    const reply = await HttpClient.post('station/express/manageCooperativeExpress', {
      expressIdList: choices.data.all.map(({ id }) => id).filter((id) => ticked.includes(id)),
    });
    back();
    if (reply.state === 200) ToastComponent.show(reply.message);
  });
  useHeaderActions({ switchRight: save });

  return (
    <Screen scroll loaded={choices}>
      {({ all }) => (
        <AllCouriers>
          {all.map((company) => (
            <CourierTile
              key={company.id}
              company={company}
              ticked={ticked.includes(company.id)}
              onPress={() => setChosen(toggled(ticked, [company.id]))}
            />
          ))}
        </AllCouriers>
      )}
    </Screen>
  );
}
