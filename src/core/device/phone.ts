import { Device as System } from '@capacitor/device';
import type { Device } from './device';

export const phone: Device = {
  async id() {
    return (await System.getId()).identifier;
  },
};
