import { test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { ExerciseGuideType, tryShowExerciseGuideDialog } from './exercise-guide';

test('each guide comes once on a phone, and goes with its button', async () => {
  const client = new TestClient();
  let page!: StatefulWidget;
  class Page extends StatefulWidget {
    override initState() {
      page = this;
    }
    override build() {
      return null;
    }
  }
  await client.show(<Page />);
  for (const guide of [ExerciseGuideType.MATCH, ExerciseGuideType.GRID]) {
    const isClosed = tryShowExerciseGuideDialog(page, guide);
    await client.press('我知道啦');
    await isClosed;
    await tryShowExerciseGuideDialog(page, guide);
  }
});
