import { createRef } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { runApp } from './app';
import { setErrorHook } from './errors';
import { KivoGestureDetector } from './gestures/gesture-detector';
import { ChangeNotifier, ValueNotifier } from './notifier';
import { Signal } from './signal';
import { StatefulWidget } from './widget';

let end = () => {};
function show(widget: React.ReactNode) {
  const box = document.body.appendChild(document.createElement('div'));
  const unmount = runApp(box, widget);
  end = () => {
    unmount();
    box.remove();
  };
  return box;
}
afterEach(() => end());

const log: string[] = [];
class Logged extends StatefulWidget<{ name: string; fails?: boolean; children?: React.ReactNode }> {
  count = 0;
  override initState() {
    log.push(`init ${this.props.name}`);
  }
  override didUpdateWidget(old: Readonly<{ name: string }>) {
    log.push(`update ${old.name} to ${this.props.name}`);
  }
  override dispose() {
    log.push(`dispose ${this.props.name}`);
  }
  override build() {
    if (this.props.fails) throw new Error(`${this.props.name} fails`);
    return (
      <div>
        {this.props.name} {this.count}
        {this.props.children}
      </div>
    );
  }
}

test('state changes are drawn together, after the current build, and dropped once the widget is gone', async () => {
  let inner!: Inner;
  let builds = 0;
  class Inner extends StatefulWidget<{ onStart(): void }> {
    text = 'first';
    override initState() {
      inner = this;
      this.props.onStart();
      this.setState(() => {
        this.text = 'second';
      });
    }
    override build() {
      builds++;
      return this.text;
    }
  }
  class Outer extends StatefulWidget {
    hasBegun = false;
    readonly inner = (
      <Inner
        onStart={() =>
          this.setState(() => {
            this.hasBegun = true;
          })
        }
      />
    );
    override build() {
      return (
        <>
          {this.hasBegun ? 'begun: ' : 'waiting: '}
          {this.inner}
        </>
      );
    }
  }
  const box = show(<Outer />);
  expect(box.textContent).toBe('begun: second');
  expect(builds).toBe(1);
  builds = 0;
  inner.setState(() => {
    inner.text = 'third';
  });
  inner.setState();
  await Promise.resolve();
  expect(box.textContent).toBe('begun: third');
  expect(builds).toBe(1);
  end();
  const change = vi.fn();
  inner.setState(change);
  expect(change).not.toHaveBeenCalled();
  expect(inner.find(Logged)).toBeNull();
});

test('a failed build shows its error in the place of the nearest widget, and all other widgets still show', () => {
  const reports: unknown[] = [];
  const previous = setErrorHook((report) => reports.push(report.kind));
  const Fails = () => {
    throw new Error('function fails');
  };
  const box = show(
    <>
      <Logged name="healthy" />
      <Logged name="broken" fails />
      <Logged name="around">
        <Fails />
      </Logged>
      <Logged name="beside">
        <KivoGestureDetector onTap={() => {}}>
          <Fails />
        </KivoGestureDetector>
      </Logged>
    </>,
  );
  setErrorHook(previous);
  expect(box.textContent).toContain('healthy 0');
  expect(box.textContent).toContain('broken fails');
  expect(box.textContent).toContain('function fails');
  expect(box.textContent).toContain('beside 0');
  expect(reports).toEqual(['build', 'build', 'build']);
});

test('a widget that was started but never shown is disposed of', () => {
  log.length = 0;
  const previous = setErrorHook(() => {});
  const Fails = () => {
    throw new Error('no');
  };
  show(
    <Logged name="outer">
      <Logged name="lost" />
      <Fails />
    </Logged>,
  );
  setErrorHook(previous);
  expect(log.filter((line) => line === 'init lost').length).toBe(log.filter((line) => line === 'dispose lost').length);
  expect(log).toContain('init lost');
});

test('a watching widget is told of each change of the one it watches', async () => {
  class Reader extends StatefulWidget {
    changes = 0;
    override didChangeDependencies() {
      this.watch(Logged);
      this.changes++;
    }
    override build() {
      return ` seen ${this.changes}`;
    }
  }
  let source!: Logged;
  const reader = <Reader />;
  const box = show(
    <Logged
      name="source"
      ref={(widget: Logged | null) => {
        if (widget) source = widget;
      }}
    >
      {reader}
    </Logged>,
  );
  expect(box.textContent).toBe('source 0 seen 1');
  source.setState(() => {
    source.count = 1;
  });
  await Promise.resolve();
  expect(box.textContent).toBe('source 1 seen 2');
});

test('act() runs only one action of the same name at a time, and only one without a name', async () => {
  const ended = new Signal();
  const begun: string[] = [];
  class Page extends StatefulWidget {
    begin(action: string, name?: string) {
      return this.act(async () => {
        begun.push(action);
        await ended.reached;
      }, name);
    }
    override build() {
      return null;
    }
  }
  const page = new Page({});
  const actions = [
    page.begin('leave'),
    page.begin('open'),
    page.begin('rename', 'rename'),
    page.begin('again', 'rename'),
  ];
  expect(begun).toEqual(['leave', 'rename']);
  ended.complete();
  await Promise.all(actions);
  void page.begin('open');
  void page.begin('rename', 'rename');
  expect(begun).toEqual(['leave', 'rename', 'open', 'rename']);
});

test('a widget listens only to the notifiers that its last build followed, and to none once it is gone', async () => {
  class Follower extends StatefulWidget<{ text: ValueNotifier<string>; details: ValueNotifier<string> }> {
    builds = 0;
    override build() {
      this.builds++;
      const text = this.follow(this.props.text);
      return `${this.follow(this.props.text)}${text === 'open' ? this.follow(this.props.details) : ''} ${this.builds}`;
    }
  }
  class Owner extends StatefulWidget {
    text = new ValueNotifier('first');
    override build() {
      return <Follower text={this.text} details={details} />;
    }
  }
  const details = new ValueNotifier('!');
  const owner = createRef<Owner>();
  const box = show(<Owner ref={owner} />);
  const { text: old } = owner.current as Owner;
  old.value = 'second';
  await Promise.resolve();
  expect(box.textContent).toBe('second 2');
  const text = new ValueNotifier('open');
  owner.current?.setState(() => {
    (owner.current as Owner).text = text;
  });
  await Promise.resolve();
  expect(box.textContent).toBe('open! 3');
  expect(old.hasListeners).toBe(false);
  details.value = '?';
  await Promise.resolve();
  expect(box.textContent).toBe('open? 4');
  text.value = 'shut';
  await Promise.resolve();
  expect([box.textContent, details.hasListeners]).toEqual(['shut 5', false]);
  end();
  expect(text.hasListeners).toBe(false);
});

test('a widget can follow a notifier that holds several values', async () => {
  class Score extends ChangeNotifier {
    own = 1;
    other = 2;
  }
  const score = new Score();
  class Board extends StatefulWidget {
    override build() {
      const { own, other } = this.follow(score);
      return `${own}:${other}`;
    }
  }
  const box = show(<Board />);
  score.own = 3;
  score.notifyListeners();
  await Promise.resolve();
  expect(box.textContent).toBe('3:2');
});
