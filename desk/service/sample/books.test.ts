import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test.each([
  [21, '一百个地道动词', 100],
  [36, '不规则动词', 10],
])('book %i, %s, teaches its %i words, which are all verbs', async (packId, title, size) => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: packId }, planCount: size } });
  const { vocPackageList } = await phone.ask('GetMyPackPlan', { packId });
  expect(vocPackageList[0]?.vocPackage).toMatchObject({ title, vocCount: size });

  const taught = new Set<string>();
  let unit = await phone.ask('NextStudyUnit', { reqNext: 1 });
  while (unit.taskType !== 3 && taught.size <= size) {
    const { vocabulary = '', explains, vocId = 0n } = unit.videoUnit?.vocMeta ?? {};
    if (unit.videoUnit) expect(explains?.[0]).toMatch(/^v\./);
    if (unit.videoUnit) taught.add(vocabulary);
    unit = await phone.ask('NextStudyUnit', {
      reqNext: 1,
      reqTaskType: unit.nextTaskType,
      vocId,
      action: vocId ? 1 : 0,
    });
  }
  expect(taught.size).toBe(size);
});
