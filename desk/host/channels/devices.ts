import { HostError } from '~/host/port';
import { localAddress } from '../internet';
import type { Phone } from '../phone';
import { pickPicture } from '../pictures';
import { number, text } from '../values';

/** What every phone has: a network state, a clipboard, vibration, a camera, files and a browser. */
export function provideDevices(phone: Phone): void {
  const { settings } = phone;
  phone.provide('connectivity', {
    check: () => {
      if (settings.value.connectivity === 'failing') throw new HostError('unknown', 'The network state is unknown');
      return settings.value.connectivity;
    },
  });
  let connectivity = settings.value.connectivity;
  settings.addListener(() => {
    if (settings.value.connectivity === connectivity) return;
    connectivity = settings.value.connectivity;
    if (connectivity !== 'failing') phone.emit('connectivity', connectivity);
  });

  phone.provide('clipboard', {
    getText: () => settings.value.clipboard || null,
    setText: (args) => phone.set({ clipboard: text(args, 'text') }),
  });
  phone.provide('device', {
    getInfo: () => {
      const { manufacturer, sdkLevel } = settings.value;
      return { manufacturer, sdkLevel, processId: phone.process.id };
    },
  });
  phone.provide('vibration', {
    hasVibrator: () => true,
    vibrate: (args) => navigator.vibrate?.(number(args, 'duration')),
  });
  phone.provide('haptics', {
    selectionClick: () => navigator.vibrate?.(5),
    lightImpact: () => navigator.vibrate?.(10),
  });
  phone.provide('image_picker', {
    pick: (args) => pickPicture(phone, text(args, 'source'), number(args, 'maxWidth'), number(args, 'maxHeight')),
  });
  phone.provide('files', {
    read: async (args) => new Uint8Array(await phone.files.get(text(args, 'path')).arrayBuffer()),
  });
  phone.provide('url_launcher', {
    canLaunch: (args) => /^https?:/.test(text(args, 'url')),
    launch: (args) => {
      open(localAddress(text(args, 'url')), '_blank', 'noopener');
    },
  });
}
