import { create } from '@bufbuild/protobuf';
import { afterAll, expect, test, vi } from 'vitest';
import { HttpDB } from '~/data/http-db';
import { RespOfGetMineSchema } from '~/data/messages';
import { RecordingHost } from '~/host/host.testing';
import { Databases } from '~desk/host/databases/databases';
import { logResponse } from './http-log';

const files = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
afterAll(() => files.erase());

test('answers are kept only in a build for testers, and a full phone causes no exception', async () => {
  const log = () => logResponse('https://a.example/', create(RespOfGetMineSchema));
  const print = vi.spyOn(console, 'error').mockImplementation(() => {});
  host.answers['project_mode isProjectMode'] = false;
  await log();
  expect(print).not.toHaveBeenCalled();

  host.answers['project_mode isProjectMode'] = true;
  host.openDatabase = () => Promise.reject(new Error('The phone is full'));
  await log();
  expect(print).toHaveBeenCalledTimes(1);

  host.openDatabase = (name) => files.open(name);
  await log();
  expect(await HttpDB.queryAllResponse()).toHaveLength(1);
});
