import { expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { MobileData } from './mobile-data';

test('a learner who plays clips on mobile data is warned once, even if the network changes meanwhile', () => {
  const service = new TestService();
  const { host } = service;
  const warnings = () => service.loggedEvents('toast_show').length;
  let isPlaying = false;
  const data = new MobileData(() => isPlaying);
  data.warn();
  host.emit('connectivity', 'mobile');
  expect([data.isUsed, warnings()]).toEqual([true, 0]);
  isPlaying = true;
  host.emit('connectivity', 'wifi');
  host.emit('connectivity', 'mobile');
  data.warn();
  expect(warnings()).toBe(1);
});
