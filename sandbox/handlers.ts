import type { Api } from '../api';
import { areaHandlers } from './area';
import type { Handlers } from './call';
import { startHandlers } from './start';

export const handlers: Handlers<Api> = { ...areaHandlers, ...startHandlers };
