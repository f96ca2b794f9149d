import { DeviceStorage } from '../../core/DeviceStorage';
import { NavigationService } from '../../core/NavigationService';

/** The phone keeps nothing of whoever used it; the next one signs in. */
export function forgetAccount() {
  void DeviceStorage.deleteAlls();
  NavigationService.push('LoginPage');
}
