import { AnimatedBox } from '../animation/animated-box';
import { Curves, lerp } from '../animation/curves';
import { useValue, ValueNotifier } from '../notifier';
import { afterBuild } from '../run';
import { Hero } from './hero';
import styles from './navigation.module.css';
import type { Route } from './route';

interface Flight {
  tag: string;
  /** The page that opens or closes, with whose animation the picture flies. */
  route: Route;
  /** Where the picture is while that page is off the screen, and while it is there. */
  outside: DOMRect;
  inside: DOMRect;
  target: Hero;
  ends: Hero[];
}

/** Lets pictures fly between a page and the one that it opens from or closes to. */
export class HeroController {
  readonly flights = new ValueNotifier<Flight[]>([]);

  fly(from: Route | undefined, to: Route | undefined, direction: 'push' | 'pop'): void {
    if (!from || !to) return;
    afterBuild(() => {
      const route = direction === 'push' ? to : from;
      const sources = Hero.on(from);
      const flights: Flight[] = [];
      for (const target of Hero.on(to)) {
        const source = sources.find((hero) => hero.props.tag === target.props.tag);
        const start = source?.rect;
        const end = target.rect;
        if (!source || !start || !end) continue;
        const [outside, inside] = direction === 'push' ? [start, end] : [end, start];
        flights.push({ tag: target.props.tag, route, outside, inside, target, ends: [source, target] });
      }
      if (flights.length) this._start(route, flights);
    });
  }

  private _start(route: Route, flights: Flight[]): void {
    for (const hero of flights.flatMap((flight) => flight.ends)) hero.setAway(true);
    this.flights.value = [...this.flights.value, ...flights];
    const land = (status: string) => {
      if (status !== 'completed' && status !== 'dismissed') return;
      route.animation.removeStatusListener(land);
      for (const hero of flights.flatMap((flight) => flight.ends)) hero.setAway(false);
      this.flights.value = this.flights.value.filter((flight) => !flights.includes(flight));
    };
    route.animation.addStatusListener(land);
  }
}

export function HeroFlights({ controller }: { controller: HeroController }) {
  return useValue(controller.flights).map(({ tag, route, outside, inside, target }) => (
    <AnimatedBox
      key={tag}
      className={styles.flight}
      animations={[route.animation]}
      animate={(element) => {
        const t = Curves.easeInOutSine(route.animation.value);
        const { style } = element;
        style.transform = `translate(${lerp(outside.left, inside.left, t)}px, ${lerp(outside.top, inside.top, t)}px)`;
        style.width = `${lerp(outside.width, inside.width, t)}px`;
        style.height = `${lerp(outside.height, inside.height, t)}px`;
      }}
    >
      {target.props.flightBuilder?.(route.animation) ?? target.props.children}
    </AnimatedBox>
  ));
}
