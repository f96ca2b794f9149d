import { NavigationService } from '@/core/navigation/NavigationService';
import { DeviceStorage } from '@/core/storage/DeviceStorage';

/** The phone keeps nothing of whoever used it; the next one signs in. */
export function forgetAccount() {
  void DeviceStorage.deleteAlls();
  NavigationService.askForLogin();
}
