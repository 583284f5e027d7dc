import { clamp } from '~/toolkit/animation/curves';
import { getNotchTopPadding } from '~/toolkit/notch';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { BackButtonStyle, KivoCustomAppBar } from './app-bar';
import styles from './fading-app-bar.module.css';
import { TopCover } from './top-cover';

/** So far the page scrolls from the first trace of the bar until it is white. */
const fadeWay = 80;
const opacityAt = (offset: number) => clamp((offset - getNotchTopPadding()) / fadeWay, 0, 1);

/** The bar of a page with a coloured head: there it is only a white arrow, and turns white as the page scrolls. */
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
