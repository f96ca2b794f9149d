export { keyValueStore as secretStore } from './keyValueStore';
