import { Component, createContext, type ReactNode, useContext } from 'react';
import { reportError, runGuarded } from './errors';
import type { ChangeNotifier, ValueListenable } from './notifier';
import { afterBuild, beforeNextBuild, isBuilding, whileBuilding } from './run';

type WidgetType<T> = abstract new (...args: never[]) => T;

class ScopeNode {
  constructor(
    readonly widget: StatefulWidget<object>,
    readonly parent: ScopeNode | null,
  ) {}
}

/** Something that a widget can `own`: it is disposed of, cancelled or called when the widget goes. */
export type Releasable = { dispose(): unknown } | { cancel(): unknown } | (() => unknown);

type Followable = Pick<ChangeNotifier, 'subscribe'>;

interface Following {
  /** The number of the last build that followed the notifier. */
  build: number;
  stop(): void;
}

function release(thing: Releasable): void {
  runGuarded('listener', () => {
    if (typeof thing === 'function') thing();
    else if ('dispose' in thing) thing.dispose();
    else thing.cancel();
  });
}

const Scope = createContext<ScopeNode | null>(null);

/** What `setState` runs. React's own `setState` demands a type as wide as this. */
type Change = (...args: never[]) => unknown;

interface WidgetState {
  failure: { error: unknown } | null;
}

let buildErrorView = (error: unknown): ReactNode => (
  <pre style={{ color: '#c00', margin: 0, padding: 12, whiteSpace: 'pre-wrap', userSelect: 'text' }}>
    {error instanceof Error ? (error.stack ?? error.message) : String(error)}
  </pre>
);

/** Sets what stands in the place of a widget that failed to build. */
export function setErrorView(build: (error: unknown) => ReactNode): void {
  buildErrorView = build;
}

/**
 * Widgets whose first build has begun, and which aren't on the screen yet. One that never gets there is disposed of all
 * the same.
 */
const unshownWidgets = new Set<StatefulWidget<object>>();

/**
 * A widget with a state: its fields are that state, and other widgets may call its methods. It is also the "context"
 * from which navigation and dialogs `find` what surrounds the widget. Once the widget is gone, they find nothing.
 */
export abstract class StatefulWidget<P extends object = object> extends Component<P, WidgetState> {
  static override contextType = Scope;
  declare context: ScopeNode | null;
  override state: WidgetState = { failure: null };

  // Private by `#`, so that the client's widgets can have fields of the same names.
  #mounted = false;
  #node: ScopeNode | null = null;
  #lastProps: Readonly<P> | null = null;
  #shownFailure: { error: unknown } | null = null;
  /** Whether the widget's first build is about to begin. That will show all that changes now. */
  #isStarting = false;
  /** Whether an error is shown in the place of the widget's elements. */
  #isBroken = false;
  #wasShown = false;
  #dependenciesChanged = true;
  #updateAsked = false;
  #owned: Releasable[] | null = [];
  readonly #acting = new Set<string>();
  #builds = 0;
  readonly #followed = new Map<Followable, Following>();
  readonly #watched = new Set<StatefulWidget<object>>();
  readonly #watchers = new Set<StatefulWidget<object>>();

  /** Once, before the first build; surrounding widgets come first. */
  protected initState(): void {}
  /** Before the first build, and before the build that follows a change of a watched widget. */
  protected didChangeDependencies(): void {}
  /** Before a build for which the widget got its properties anew, whether or not they have changed. */
  protected didUpdateWidget(_old: Readonly<P>): void {}
  /** Once the widget's elements are on the screen for the first time. */
  protected didMount(): void {}
  /** After each build but the first, once it is on the screen. */
  protected didBuild(): void {}
  /** Once, when the widget is gone for good. */
  protected dispose(): void {}
  protected abstract build(): ReactNode;

  /** Takes what a widget below sent up with `notify`; true stops it here. */
  onNotification?(notification: object): boolean | undefined;

  get mounted(): boolean {
    return this.#mounted;
  }

  /**
   * Releases a thing when this widget goes, or at once if it is gone already. What was added last is released first.
   */
  protected own<T extends Releasable>(thing: T): T {
    if (this.#owned) this.#owned.push(thing);
    else release(thing);
    return thing;
  }

  /**
   * Runs an action that takes its time, such as one that saves, buys or opens something. Until it has ended, this
   * widget begins no other action of the same name, whatever is tapped. Actions that lead away from the page need no
   * name: they share the default, so only one of them runs at a time.
   */
  protected async act<T>(action: () => T | Promise<T>, name = 'lead away'): Promise<T | undefined> {
    if (this.#acting.has(name)) return undefined;
    this.#acting.add(name);
    try {
      return await action();
    } finally {
      this.#acting.delete(name);
    }
  }

  /** The nearest surrounding widget of a type. Null when there is none, or when this widget is gone. */
  find<T extends object>(type: WidgetType<T>): T | null {
    if (!this.#mounted) return null;
    for (let node = this.context; node; node = node.parent) {
      if (node.widget instanceof type) return node.widget as T;
    }
    return null;
  }

  /** As `find`, and builds this widget again after each `setState` of that one. */
  watch<T extends object>(type: WidgetType<T>): T | null {
    const widget = this.find(type);
    if (widget instanceof StatefulWidget) {
      this.#watched.add(widget);
      widget.#watchers.add(this);
    }
    return widget;
  }

  /**
   * Gives the value of a notifier, or the notifier itself where it has more to tell than one value, and builds this
   * widget again on each change. Only for `build` and what that calls: after each build, the widget stops listening to
   * the notifiers that this build didn't follow.
   */
  protected follow<T>(notifier: ValueListenable<T>): T;
  protected follow<N extends Followable>(notifier: N): N;
  protected follow(notifier: Followable): unknown {
    const value = 'value' in notifier ? notifier.value : notifier;
    const following = this.#followed.get(notifier);
    if (following) following.build = this.#builds;
    else if (this.#mounted) {
      this.#followed.set(notifier, { build: this.#builds, stop: notifier.subscribe(() => this.setState()) });
    }
    return value;
  }

  #followOnly(isNeeded: (following: Following) => boolean): void {
    for (const [notifier, following] of this.#followed) {
      if (isNeeded(following)) continue;
      following.stop();
      this.#followed.delete(notifier);
    }
  }

  /** Sends something up through the surrounding widgets until one of them stops it. */
  notify(notification: object): void {
    for (let node = this.context; node; node = node.parent) {
      if (node.widget.onNotification?.(notification) === true) return;
    }
  }

  /**
   * Changes the state and draws it. During a build, the change waits until that build is on the screen, unless the
   * widget itself has yet to be built. Once the widget is gone, the change is dropped. React's own form also takes an
   * object of `state`, which no widget has a use for.
   */
  override setState(change?: Change | Partial<WidgetState> | null): void {
    if (this.#isStarting) {
      (change as Change | undefined)?.();
      return;
    }
    if (isBuilding()) {
      afterBuild(() => this.setState(change));
      return;
    }
    if (!this.#mounted) return;
    (change as Change | undefined)?.();
    this.#askForUpdate();
    for (const watcher of this.#watchers) {
      watcher.#dependenciesChanged = true;
      watcher.#askForUpdate();
    }
  }

  #askForUpdate(): void {
    if (this.#updateAsked) return;
    this.#updateAsked = true;
    beforeNextBuild(() => {
      this.#updateAsked = false;
      if (this.#mounted) this.forceUpdate();
    });
  }

  static getDerivedStateFromError(error: unknown): WidgetState {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown): void {
    reportError(error, 'build');
  }

  override componentDidMount(): void {
    unshownWidgets.delete(this);
    this.#onShown();
  }

  override componentDidUpdate(): void {
    this.#followOnly(({ build }) => build === this.#builds);
    this.#onShown();
  }

  #onShown(): void {
    // A widget that failed to build has no elements. Without them, `didMount` might fail, too, and hide the first
    // error.
    if (this.#isBroken) return;
    const isFirst = !this.#wasShown;
    this.#wasShown = true;
    if (isFirst) this.didMount();
    else this.didBuild();
  }

  override componentWillUnmount(): void {
    this.#end();
  }

  #end(): void {
    this.#mounted = false;
    unshownWidgets.delete(this);
    for (const widget of this.#watched) widget.#watchers.delete(this);
    this.#followOnly(() => false);
    this.dispose();
    const owned = this.#owned ?? [];
    this.#owned = null;
    for (const thing of owned.reverse()) release(thing);
  }

  override render(): ReactNode {
    return whileBuilding(() => this.#render());
  }

  #render(): ReactNode {
    const { failure } = this.state;
    if (failure && failure !== this.#shownFailure) {
      this.#shownFailure = failure;
      this.#isBroken = true;
      return buildErrorView(failure.error);
    }
    this.#isBroken = false;
    try {
      this.#prepare();
      return <Scope.Provider value={this.#node}>{this.build()}</Scope.Provider>;
    } catch (error) {
      this.#isStarting = false;
      this.#isBroken = true;
      afterBuild(() => {
        if (this.#mounted) reportError(error, 'build');
      });
      return buildErrorView(error);
    }
  }

  #prepare(): void {
    this.#builds++;
    const last = this.#lastProps;
    this.#lastProps = this.props;
    if (!last) {
      this.#mounted = true;
      if (!unshownWidgets.size) afterBuild(disposeUnshownWidgets);
      unshownWidgets.add(this);
      this.#node = new ScopeNode(this, this.context);
      this.#isStarting = true;
      this.initState();
    } else if (last !== this.props) {
      this.didUpdateWidget(last);
    }
    if (this.#dependenciesChanged) {
      this.#dependenciesChanged = false;
      this.didChangeDependencies();
    }
    this.#isStarting = false;
  }
}

function disposeUnshownWidgets(): void {
  for (const widget of [...unshownWidgets]) widget.componentWillUnmount();
}

/** The nearest surrounding widget of a type, for a function component. Its changes don't draw the component again. */
export function useSurrounding<T extends object>(type: WidgetType<T>): T | null {
  const scope = useContext(Scope);
  for (let node = scope; node; node = node.parent) {
    if (node.widget instanceof type) return node.widget as T;
  }
  return null;
}

/** The widget from which `find` and navigation start. Once it is gone, they find nothing. */
export type BuildContext = StatefulWidget<object>;
