import { create, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { decodeMessage } from '~/data/decode-message';
import { ScholarshipTaskSchema, ScholarshipTaskType } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { User } from '~/data/user';
import { isGetCoinByPush } from '../tasks/task-manager';
import { tasksToShow } from './task-center-view';

const { FirstWithdraw, AcquirePush, UpdateUserProfile, ConseClockIn, WebView } = ScholarshipTaskType;

/** Encodes and decodes the task, so that an unknown type is read as in an answer of the service. */
function isShown(taskType: number, taskStatus = 0, isPushAllowed = false): boolean {
  const bytes = toBinary(ScholarshipTaskSchema, create(ScholarshipTaskSchema, { taskType, taskStatus }));
  return tasksToShow([decodeMessage(ScholarshipTaskSchema, bytes)], isPushAllowed).length === 1;
}

beforeEach(() => new TestService().signIn(42n));

test('the task of allowing notifications is shown until they are allowed, and again after its coins are paid', async () => {
  expect([isShown(AcquirePush), isShown(AcquirePush, 0, true), isShown(AcquirePush, 1, true)]).toEqual([
    ...[true, false, false],
  ]);
  await isGetCoinByPush.save(true);
  expect(isShown(AcquirePush, 1, true)).toBe(true);
});

test.each([
  [
    'hidden from a learner who has chosen a name and a picture',
    { name: '小满', avatarUrl: 'https://pictures/me.png' },
    false,
  ],
  ['shown to a learner who hasn’t chosen a name', { name: '用户0815', avatarUrl: 'https://pictures/me.png' }, true],
  [
    'shown to a learner who hasn’t chosen a picture',
    { name: '小满', avatarUrl: 'https://pictures/kivo-images/avatar.png~0x0.jpg' },
    true,
  ],
])('the task of completing the profile is %s', async (_, profile, expected) => {
  await User.instance.update(profile);
  expect(isShown(UpdateUserProfile)).toBe(expected);
});

test('a streak task without rewards and a task of an unknown type are not shown', () => {
  expect([ConseClockIn, 77, WebView, FirstWithdraw].map((type) => isShown(type))).toEqual([false, false, true, true]);
});
