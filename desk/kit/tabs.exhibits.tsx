import { useState } from 'react';
import { KivoTabBar } from '~/kit/tab-bar';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { NestedInset, NestedScrollView, NestedTab } from '~/toolkit/scrolling/nested-scroll-view';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import type { Gallery } from './exhibit';

const titles = ['Short rows', 'High rows'];
const heights = [40, 90];

function Tabs() {
  const [pages] = useState(() => new PageController());
  const [activeIndex, setActiveIndex] = useState(0);
  return (
    <div style={{ height: 480, background: '#fff' }}>
      <NestedScrollView
        header={
          <div style={{ height: 100, background: 'linear-gradient(90deg, var(--accent), var(--accent-dark))' }} />
        }
        headerHeight={100}
        pinned={<KivoTabBar titles={titles} pages={pages} />}
        pinnedHeight={40}
        activeIndex={activeIndex}
      >
        <KivoSpecialPageView
          controller={pages}
          itemCount={titles.length}
          onPageChanged={setActiveIndex}
          keepAlive
          itemBuilder={(tab) => (
            <NestedTab index={tab}>
              <KivoSingleChildScrollView>
                <NestedInset>
                  <LazyList
                    itemCount={200}
                    itemBuilder={(row) => <div style={{ height: heights[tab], paddingLeft: 20 }}>{row + 1}</div>}
                  />
                </NestedInset>
              </KivoSingleChildScrollView>
            </NestedTab>
          )}
        />
      </NestedScrollView>
    </div>
  );
}

export default {
  title: 'Tabs',
  exhibits: [{ name: 'Under a header that scrolls away', show: () => <Tabs /> }],
} satisfies Gallery;
