import { afterEach, expect, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { TestClient } from '~/kit/client.testing';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { pageRoute } from '~/kit/router/route-builders';
import { routeOf } from '~/toolkit/navigation/route-view';
import { frame, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '../../../desk/client.testing';
import { ExerciseGuideType, tryShowExerciseGuideDialog } from './exercise-guide';

let page: StatefulWidget;

class Page extends StatefulWidget {
  override initState() {
    page = this;
  }
  override build() {
    return null;
  }
}

afterEach(() => {
  lifecycle.value = 'resumed';
  vi.restoreAllMocks();
});

test('each guide is shown once on a phone, and closes with its button', async () => {
  const client = new TestClient();
  await client.show(<Page />);
  for (const guide of [ExerciseGuideType.MATCH, ExerciseGuideType.GRID]) {
    const isClosed = tryShowExerciseGuideDialog(page, guide);
    await client.press('我知道啦');
    await isClosed;
    await tryShowExerciseGuideDialog(page, guide);
  }
});

test('a guide waits until no dialog covers the question, or for the next question if the learner leaves', async () => {
  const client = new TestClient();
  await client.show(<p>home</p>);
  const preferencesSpy = vi.spyOn(SpUtil, 'getInstance');
  /** Waits until the guide has looked up whether it was shown before, and a frame longer. */
  const untilDecided = async () => {
    await until(() => preferencesSpy.mock.calls.length);
    preferencesSpy.mockClear();
    await frame();
  };
  const openCoveredPage = async () => {
    const last = page;
    void client.navigator?.push(pageRoute(<Page />));
    await until(() => page !== last);
    const leave = () => routeOf(page)?.close();
    const builder = () => <KivoDialog title="离开？" negative="离开" negativeCallBack={leave} positive="留下" />;
    void showDialog(page, { builder });
    void tryShowExerciseGuideDialog(page, ExerciseGuideType.GRID);
    await untilDecided();
    expect(client.find('我知道啦')).toBeNull();
  };
  await openCoveredPage();
  await client.press('离开');
  await untilDecided();
  expect(client.find('我知道啦')).toBeNull();
  await openCoveredPage();
  await client.press('留下');
  await client.press('我知道啦');
});

test('the clip of a guide plays on when the learner comes back to the client', async () => {
  const client = await DeskClient.start();
  await client.show(<Page />);
  void tryShowExerciseGuideDialog(page, ExerciseGuideType.MATCH);
  const isPlaying = () => client.box.querySelector('video')?.paused === false;
  await until(isPlaying);
  lifecycle.value = 'paused';
  await until(() => !isPlaying());
  lifecycle.value = 'resumed';
  await until(isPlaying);
});
