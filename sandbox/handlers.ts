import type { Api } from '../api';
import { accountHandlers } from './accounts';
import { addressBookHandlers } from './addressBook';
import { areaHandlers } from './area';
import type { Handlers } from './call';
import { mallHandlers } from './mall';
import { mapHandlers } from './map';
import { sharingHandlers } from './sharing';
import { productHandlers } from './product';
import { settingsHandlers } from './settings';
import { startHandlers } from './start';

export const handlers: Handlers<Api> = {
  ...accountHandlers,
  ...areaHandlers,
  ...mallHandlers,
  ...mapHandlers,
  ...sharingHandlers,
  ...addressBookHandlers,
  ...productHandlers,
  ...settingsHandlers,
  ...startHandlers,
};
