import { clamp } from '~/toolkit/animation/curves';
import { getNotchTopPadding } from '~/toolkit/notch';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { BackButtonStyle, KivoCustomAppBar } from './app-bar';
import styles from './fading-app-bar.module.css';
import { TopCover } from './top-cover';

/** Pixels that the page scrolls from the first trace of the white bar until it is opaque. */
const fadeDistance = 80;
const opacityAt = (offset: number) => clamp((offset - getNotchTopPadding()) / fadeDistance, 0, 1);

/** The bar of a page with a coloured top: a white arrow at first, then a white bar with a title as the page scrolls. */
export function FadingAppBar({ title, scrollController }: { title: string; scrollController: ScrollController }) {
  return (
    <TopCover
      controller={scrollController}
      opacityAt={opacityAt}
      builder={(opacity, isWhite) => (
        <KivoCustomAppBar
          backButtonStyle={isWhite ? BackButtonStyle.ARROW_BLACK : BackButtonStyle.ARROW_WHITE}
          title={
            <h1 className={styles.title} style={{ opacity }}>
              {title}
            </h1>
          }
        />
      )}
    />
  );
}
