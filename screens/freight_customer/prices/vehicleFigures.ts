/*
 * Turns a vehicle's measures into text with one decimal and a unit: sides of 1.8, 1.2 and 1 become
 * 1.8*1.2*1.0m.
 */
import type { VehicleTypeInfo } from '@/api/delivery/freightOrders';

export const tenths = (figure: number) => Number(figure).toFixed(1);

export const figuresOf = (vehicle: VehicleTypeInfo) => ({
  load: `${tenths(vehicle.vehicleLoad)}吨`,
  volume: `${tenths(vehicle.vehicleLoadVolume)}方`,
  sides: `${[vehicle.vehicleLength, vehicle.vehicleWidth, vehicle.vehicleHeight].map(tenths).join('*')}m`,
});
