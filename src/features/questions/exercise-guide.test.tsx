import { afterEach, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { until } from '~/toolkit/touch.testing';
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
});

test('each guide comes once on a phone, and goes with its button', async () => {
  const client = new TestClient();
  await client.show(<Page />);
  for (const guide of [ExerciseGuideType.MATCH, ExerciseGuideType.GRID]) {
    const isClosed = tryShowExerciseGuideDialog(page, guide);
    await client.press('我知道啦');
    await isClosed;
    await tryShowExerciseGuideDialog(page, guide);
  }
});

test('a guide goes on when the learner comes back to the client', async () => {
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
