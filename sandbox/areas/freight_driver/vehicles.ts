import type { VehiclePictures, vehicles } from '@/api/vehicles';
import { applicationOf, applyStateOf } from '@/sandbox/books/applications';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';

declare module '@/sandbox/books/applications' {
  interface Forms {
    vehicle: VehiclePictures;
  }
}

export const vehicleHandlers: Handlers<typeof vehicles> = {
  'vehicle/info/editVehicleInfoInit'(town, call) {
    const { userId } = signedIn(call);
    const { id } = call.params;
    if (!id) return {};
    const application = applicationOf(town, userId, 'vehicle', id) ?? refuse(400, '车辆不存在');
    return { ...application.form, id, applyState: applyStateOf(application) };
  },
};
