import { useState } from 'react';

import { accents } from '@/core/look/theme';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { asCaptain, asMember } from '../fleet/fleetSides';
import { FleetTab } from '../fleet/FleetTab';
import { MyVehiclesTab } from './MyVehiclesTab';

const tabs = [{ title: '我的' }, { title: '管理' }, { title: '车队' }];

/** A driver's own vehicles, those that he leads as a captain, and the fleets that he has joined. */
export default function VehicleManagePage() {
  const [chosen, choose] = useState(0);
  return (
    <>
      <StatusTabs tabs={tabs} chosen={chosen} choose={choose} accent={accents.freight} />
      {chosen === 0 && <MyVehiclesTab />}
      {chosen === 1 && <FleetTab side={asCaptain} />}
      {chosen === 2 && <FleetTab side={asMember} />}
    </>
  );
}
