import { applyStates } from '@/api/common/applications';
import type { OwnVehicle } from '@/api/delivery/vehicles';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { dropVehiclePictures, saveVehiclePictures } from '@/core/storage/vehiclePictures';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { VehicleList } from './VehicleList';
import { VehicleRow } from './VehicleRow';
import { statusOf } from './vehicleRules';

// Everything is pushed: a corrected vehicle lays a second list above its audit page and its form.
export function MyVehiclesTab() {
  const { isInFront, push } = useNav();
  const vehicles = useLoaded(() => HttpClient.get('vehicle/info/userVehicleList', {}), []);

  async function openForm(id?: string) {
    const reply = await HttpClient.get('vehicle/info/editVehicleInfoInit', { id });
    // The stored pictures may be those of another form by now.
    if (reply.state !== 200 || !isInFront()) return;
    await (id ? saveVehiclePictures(reply.data) : dropVehiclePictures());
    push('AddVehiclePage', { data: reply.data, title: id ? '管理车辆' : '添加车辆' });
  }

  function openVehicle(vehicle: OwnVehicle) {
    const { id, applyState, approvalRecommend } = vehicle;
    if (applyState !== applyStates.pending && applyState !== applyStates.refused) {
      return openForm(id);
    }
    const status = statusOf(vehicle);
    push('AuditingPage', {
      title: '车辆审核',
      status,
      id,
      approvalRecommend: approvalRecommend ?? '',
    });
  }

  return (
    <VehicleList
      loaded={vehicles}
      onRefresh={vehicles.reload}
      button={{ label: '添加车辆', onPress: () => openForm() }}
    >
      {(vehicle) => (
        <DebouncedTouchable Click={() => openVehicle(vehicle)}>
          <VehicleRow
            img={vehicle.carPedestrianPhotoUrl}
            name={vehicle.vehicleName}
            carName={vehicle.licensePlateNumber}
            status={statusOf(vehicle)}
          />
        </DebouncedTouchable>
      )}
    </VehicleList>
  );
}
