import { create } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { UserVocPackagePlanSchema } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { TaskManager } from '../tasks/task-manager';
import { PlanStatus, saveMyPlan } from './plan-saving';

let service: TestService;

beforeEach(async () => {
  service = new TestService();
  service.answers = { UpdateMyPlan: {}, UpdateScholarshipTask: {} };
  await service.signIn(51n);
});

test('the task of more books is done with a new book, waits through a failure, and ends with any other plan', async () => {
  const save = (status: PlanStatus) => saveMyPlan(create(UserVocPackagePlanSchema, { status }));
  TaskManager.startMoreVocPackage(7);
  service.answers.UpdateMyPlan = { errNo: 5 };
  await save(PlanStatus.notOwned);
  service.answers.UpdateMyPlan = {};
  await save(PlanStatus.notOwned);
  await expect.poll(() => service.requests('UpdateScholarshipTask')).toMatchObject([{ taskId: 7 }]);
  TaskManager.startMoreVocPackage(7);
  await save(PlanStatus.own);
  await save(PlanStatus.notOwned);
  expect(service.countOf('UpdateScholarshipTask')).toBe(1);
});
