import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { Curves, clamp } from '~/toolkit/animation/curves';
import { Hero } from '~/toolkit/navigation/hero';
import type { ValueListenable } from '~/toolkit/notifier';
import styles from './hero-radial-expansion.module.css';

export interface HeroRadialExpansionProps {
  children: ReactNode;
  /** Whether the picture's place is violet while the picture flies. */
  showPlaceHolder?: boolean;
  showBorder?: boolean;
  /** The picture of the opponent that flies to the portrait. */
  flightShuttleImage?: string;
  /** The portrait, into which that picture fades as it arrives. */
  destinationImage?: string;
}

/** The share of the flight's way after which its first picture fades into its last. */
const crossFadeStart = 0.98;

/** The picture of an opponent. It fills the screen before a round, and flies into the portrait on the round's page. */
export function HeroRadialExpansion(props: HeroRadialExpansionProps) {
  const { children, showPlaceHolder, showBorder, flightShuttleImage, destinationImage } = props;
  const buildFlight = (animation: ValueListenable<number>) => (
    <div className={styles.frame}>
      {destinationImage && <Picture name={destinationImage} className={styles.picture} />}
      <AnimatedBox
        className={styles.picture}
        animations={[animation]}
        animate={({ style }) => {
          const crossFade = (Curves.easeInOutSine(animation.value) - crossFadeStart) / (1 - crossFadeStart);
          style.opacity = String(1 - clamp(crossFade, 0, 1));
        }}
      >
        <Picture name={flightShuttleImage ?? ''} className={styles.picture} />
      </AnimatedBox>
    </div>
  );
  return (
    <Hero
      tag="imageCover"
      placeholder={showPlaceHolder && <div className={styles.placeholder} />}
      {...(flightShuttleImage && { flightBuilder: buildFlight })}
    >
      {showBorder ? <div className={styles.frame}>{children}</div> : children}
    </Hero>
  );
}
