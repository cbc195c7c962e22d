import { boxes } from '../storage/records';
import type { Device } from './device';

export const browser: Device = {
  async id() {
    const draw = () => crypto.randomUUID();
    return String(await boxes.preferences.change('device_id', (known) => known ?? draw()));
  },
};
