import type { Api } from '@/api';
import { accountHandlers } from '@/sandbox/areas/accounts/accounts';
import { addressBookHandlers } from '@/sandbox/areas/express/addressBook';
import { areaHandlers } from '@/sandbox/areas/common/area';
import type { Handlers } from '@/sandbox/server/call';
import { mallHandlers } from '@/sandbox/areas/mall/mall';
import { mapHandlers } from '@/sandbox/areas/common/map';
import { sharingHandlers } from '@/sandbox/areas/common/sharing';
import { pictureHandlers } from '@/sandbox/areas/common/pictures';
import { productHandlers } from '@/sandbox/areas/mall/product';
import { settingsHandlers } from '@/sandbox/areas/accounts/settings';
import { startHandlers } from '@/sandbox/areas/common/start';

export const handlers: Handlers<Api> = {
  ...accountHandlers,
  ...areaHandlers,
  ...mallHandlers,
  ...mapHandlers,
  ...sharingHandlers,
  ...addressBookHandlers,
  ...pictureHandlers,
  ...productHandlers,
  ...settingsHandlers,
  ...startHandlers,
};
