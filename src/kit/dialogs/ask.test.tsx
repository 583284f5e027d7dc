import { expect, test } from 'vitest';
import { StatefulWidget } from '~/toolkit/widget';
import { TestClient } from '../client.testing';
import { ask } from './ask';

let page: StatefulWidget;

class Page extends StatefulWidget {
  override initState() {
    page = this;
  }
  override build() {
    return 'page';
  }
}

test('a question closes with the page that asks, and counts as declined', async () => {
  const client = new TestClient();
  await client.show(<div>home</div>);
  client.open(<Page />);
  await client.see('page');
  const answer = ask(page, { title: 'Sure?', positive: 'yes' });
  await client.see('yes');
  client.navigator.routes[1]?.close();
  expect(await answer).toBe(false);
  await client.seeNoMore('yes');
  expect(client.navigator.routes).toHaveLength(1);
});
