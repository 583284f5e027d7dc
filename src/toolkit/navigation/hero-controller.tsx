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
  closedRect: DOMRect;
  openRect: DOMRect;
  target: Hero;
  heroPair: Hero[];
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
        const [closedRect, openRect] = direction === 'push' ? [start, end] : [end, start];
        flights.push({ tag: target.props.tag, route, closedRect, openRect, target, heroPair: [source, target] });
      }
      if (!flights.length) return;
      for (const hero of flights.flatMap((flight) => flight.heroPair)) hero.setInFlight(true);
      this.flights.value = [...this.flights.value, ...flights];
    });
  }

  /** Ends the flights that began as a page opened or closed, once it has come to rest or is removed. */
  endFlights(route: Route): void {
    const flights = this.flights.value.filter((flight) => flight.route === route);
    if (!flights.length) return;
    for (const hero of flights.flatMap((flight) => flight.heroPair)) hero.setInFlight(false);
    this.flights.value = this.flights.value.filter((flight) => flight.route !== route);
  }
}

export function HeroFlights({ controller }: { controller: HeroController }) {
  return useValue(controller.flights).map(({ tag, route, closedRect, openRect, target }) => (
    <AnimatedBox
      key={tag}
      className={styles.flight}
      animations={[route.animation]}
      animate={(element) => {
        const t = Curves.easeInOutSine(route.animation.value);
        const { style } = element;
        style.transform = `translate(${lerp(closedRect.left, openRect.left, t)}px, ${lerp(closedRect.top, openRect.top, t)}px)`;
        style.width = `${lerp(closedRect.width, openRect.width, t)}px`;
        style.height = `${lerp(closedRect.height, openRect.height, t)}px`;
      }}
    >
      {target.props.flightBuilder?.(route.animation) ?? target.props.children}
    </AnimatedBox>
  ));
}
