import { runApp } from '~/toolkit/app';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { ListView } from '~/toolkit/scrolling/list-view';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import type { BuildContext } from '~/toolkit/widget';

/** Pages made with nothing but the toolkit. */
const pages = {
  clips: () => (
    <KivoSpecialPageView
      scrollDirection="vertical"
      controller={new PageController()}
      itemCount={100}
      itemBuilder={(index) => <Clip index={index} />}
    />
  ),
  list: () => (
    <ListView
      itemCount={5000}
      itemBuilder={(index) => (
        <div
          style={{ display: 'flex', alignItems: 'center', gap: 12, height: 44 + (index % 5) * 16, padding: '0 16px' }}
        >
          <div style={{ width: 40, height: 40, borderRadius: 20, background: `hsl(${index * 7} 60% 70%)` }} />
          <div>
            <b>word {index}</b>
            <div>一个单词的意思，第 {index} 行</div>
          </div>
        </div>
      )}
    />
  ),
  words: () => <Words count={120} />,
};

function Clip({ index }: { index: number }) {
  return (
    <div style={{ height: '100%', background: `hsl(${index * 37} 40% 30%)`, color: '#fff' }}>
      <div style={{ height: 220, background: 'linear-gradient(#0004, #0000)' }} />
      <Words count={60} />
    </div>
  );
}

function Words({ count }: { count: number }) {
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8, padding: 16, background: '#fff2' }}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: these never change their places
        <span key={index} style={{ padding: '4px 8px', borderRadius: 8, background: '#7659ff22' }}>
          word {index}
        </span>
      ))}
    </div>
  );
}

function open(context: BuildContext, name: keyof typeof pages) {
  const route = new BackGestureCustomerPageRoute({
    builder: () => <div style={{ height: '100%', background: '#fff' }}>{pages[name]()}</div>,
  });
  void Navigator.of(context)?.push(route);
}

function Home({ context }: { context: BuildContext }) {
  return Object.keys(pages).map((name) => (
    <KivoGestureDetector
      key={name}
      id={name}
      style={{ height: 100 }}
      onTap={() => open(context, name as keyof typeof pages)}
    >
      {name}
    </KivoGestureDetector>
  ));
}

runApp(
  document.getElementById('app') as HTMLElement,
  <Navigator
    ref={(navigator) => {
      Object.assign(window, { navigatorWidget: navigator });
    }}
    initialRoute={() => new BackGestureCustomerPageRoute({ builder: (context) => <Home context={context} /> })}
  />,
);
