import { HostError } from '~/host/port';
import { localAddress } from '../internet';
import type { Phone } from '../phone';
import { pickPicture } from '../pictures';
import { readNumber, readText } from '../values';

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
    setText: (args) => phone.set({ clipboard: readText(args, 'text') }),
  });
  phone.provide('device', {
    getInfo: () => {
      const { manufacturer, sdkLevel } = settings.value;
      return { manufacturer, sdkLevel, processId: phone.process.id };
    },
  });
  phone.provide('vibration', {
    hasVibrator: () => true,
    vibrate: (args) => navigator.vibrate?.(readNumber(args, 'duration')),
  });
  phone.provide('haptics', {
    selectionClick: () => navigator.vibrate?.(5),
    lightImpact: () => navigator.vibrate?.(10),
  });
  phone.provide('image_picker', {
    pick: (args) =>
      pickPicture(phone, readText(args, 'source'), readNumber(args, 'maxWidth'), readNumber(args, 'maxHeight')),
  });
  phone.provide('files', {
    read: async (args) => new Uint8Array(await phone.files.get(readText(args, 'path')).arrayBuffer()),
  });
  phone.provide('url_launcher', {
    canLaunch: (args) => /^https?:/.test(readText(args, 'url')),
    launch: (args) => {
      open(localAddress(readText(args, 'url')), '_blank', 'noopener');
    },
  });
}
