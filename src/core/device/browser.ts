import { preferences } from '../storage/preferences';
import type { Device } from './device';

export const browser: Device = {
  async id() {
    const known = preferences.get('device_id') ?? crypto.randomUUID();
    preferences.set('device_id', known);
    return known;
  },
};
