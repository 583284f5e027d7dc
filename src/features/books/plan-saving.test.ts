import { create } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { UserVocPackagePlanSchema } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { LearnData } from '../session/learn-data';
import { TaskManager } from '../tasks/task-manager';
import { PlanStatus, saveMyPlan } from './plan-saving';

let service: TestService;

beforeEach(async () => {
  service = new TestService();
  service.answers = { UpdateMyPlan: {}, UpdateScholarshipTask: {} };
  await service.signIn(51n);
});

test('the task of adding a book is paid for a new book, but not for one that the learner already owns', async () => {
  const save = (status: PlanStatus) => saveMyPlan(create(UserVocPackagePlanSchema, { status }));
  TaskManager.startMoreVocPackage(7);
  service.answers.UpdateMyPlan = { errNo: 5 };
  await save(PlanStatus.notOwned);
  service.answers.UpdateMyPlan = {};
  await save(PlanStatus.notOwned);
  await expect.poll(() => service.requests('UpdateScholarshipTask')).toMatchObject([{ taskId: 7 }]);
  TaskManager.startMoreVocPackage(7);
  await save(PlanStatus.owned);
  await save(PlanStatus.notOwned);
  expect(service.countRequests('UpdateScholarshipTask')).toBe(1);
});

test('if the answer to adding a book is lost, the task of adding a book is still paid, but only once', async () => {
  const vocPackage = { packageId: 9 };
  const save = (status: PlanStatus) =>
    saveMyPlan(create(UserVocPackagePlanSchema, { vocPackage, planCount: 20, status }));
  const paidTaskIds = () => service.requests('UpdateScholarshipTask').map(({ taskId }) => taskId);
  service.answers.UpdateMyPlan = null;
  for (const change of [{ planCount: 15 }, { status: PlanStatus.owned }, { vocPackage: { packageId: 8 } }]) {
    service.answers.GetMyPackPlan = { vocPackageList: [{ vocPackage, planCount: 20, status: 1, ...change }] };
    expect(await save(PlanStatus.owned)).toBeNull();
  }
  TaskManager.startMoreVocPackage(7);
  service.answers.GetMyPackPlan = { vocPackageList: [{ vocPackage, planCount: 20, status: 1 }] };
  expect(await save(PlanStatus.notOwned)).not.toBeNull();
  await expect.poll(paidTaskIds).toEqual([7]);

  TaskManager.startMoreVocPackage(8);
  service.answers.GetMyPackPlan = null;
  expect(await save(PlanStatus.notOwned)).toBeNull();
  service.answers.UpdateMyPlan = {};
  await save(PlanStatus.current);
  await expect.poll(paidTaskIds).toEqual([7, 8]);
  TaskManager.startMoreVocPackage(9);
  await save(PlanStatus.current);
  await TaskManager.reportMoreVocPackage();
  expect(paidTaskIds()).toEqual([7, 8]);
});

test('an AI book completes the task of adding a book, though the service already lists it as owned', async () => {
  const smartPlan = { vocPackage: { packageId: 1001 }, status: PlanStatus.owned };
  Object.assign(service.answers, { GetMyPackPlan: {}, CreateSmartPlan: { smartPlan } });
  TaskManager.startMoreVocPackage(7);
  await LearnData.instance.requestCreateAIBook([{ tagId: 2, selected: 1 }]);
  await saveMyPlan(create(UserVocPackagePlanSchema, smartPlan));
  await expect.poll(() => service.requests('UpdateScholarshipTask')).toMatchObject([{ taskId: 7 }]);
});
