import { copyFileSync, mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { hasOwnPackages, renewIfChanged, root } from './setup.mjs';

test('a folder is made anew only if its sources have changed, or if the last attempt was ended half-way', () => {
  const home = mkdtempSync(join(tmpdir(), 'kivo-setup-'));
  onTestFinished(() => rmSync(home, { recursive: true }));
  const [source, newestSource, folder] = [join(home, 'source'), join(home, 'newest'), join(home, 'made')];
  for (const file of [source, newestSource]) writeFileSync(file, '');
  const change = (year: number, file = source) => utimesSync(file, new Date(year, 0), new Date(year, 0));
  // Since this change, the clock was set back.
  change(2050, newestSource);
  const isMade = (work?: () => void) => {
    let isCalled = false;
    renewIfChanged(folder, [source, newestSource], () => {
      isCalled = true;
      mkdirSync(folder, { recursive: true });
      work?.();
    });
    return isCalled;
  };
  const breakOff = () => {
    throw new Error('ended');
  };

  expect(() => isMade(breakOff)).toThrow('ended');
  expect(isMade()).toBe(true);
  expect(isMade()).toBe(false);
  change(2040);
  expect(() => isMade(breakOff)).toThrow('ended');
  // A source changes while the folder is being made.
  expect(isMade(() => change(2041))).toBe(true);
  expect(isMade()).toBe(true);
  expect(isMade()).toBe(false);
});

test('hasOwnPackages() is false until the packages for this system are installed, and true after that', () => {
  const home = mkdtempSync(join(tmpdir(), 'kivo-setup-'));
  onTestFinished(() => rmSync(home, { recursive: true }));
  copyFileSync(join(root, 'package-lock.json'), join(home, 'package-lock.json'));
  expect(hasOwnPackages(home)).toBe(false);
  expect(hasOwnPackages(root)).toBe(true);
});
