import { useRef, useState } from 'react';
import { AccordionTransformer } from '~/kit/transformer/accordion-transformer';
import { IndexController } from '~/kit/transformer/index-controller';
import { TransformerPageView, type TransformerPageViewProps } from '~/kit/transformer/transformer-page-view';
import { Curves } from '~/toolkit/animation/curves';
import { NeverScrollableScrollPhysics } from '~/toolkit/scrolling/physics';
import { Choices } from './choices';
import type { Gallery } from './exhibit';

const accordion = new AccordionTransformer(Math.PI / 8);
const reversedAccordion = new AccordionTransformer(Math.PI / 8, { reverse: true });
const notScrollable = new NeverScrollableScrollPhysics();

function Pager(props: Partial<TransformerPageViewProps>) {
  const controller = useRef(new IndexController());
  const [state, setState] = useState('');
  const showNext = async (animation: boolean) => {
    setState('…');
    await controller.current.next({ animation });
    setState('done');
  };
  return (
    <>
      <div style={{ height: 300 }}>
        <TransformerPageView
          itemCount={5}
          controller={controller.current}
          transformer={accordion}
          curve={Curves.easeOutSine}
          duration={450}
          itemBuilder={(index) => (
            <div
              style={{
                display: 'grid',
                placeItems: 'center',
                height: 260,
                margin: 20,
                borderRadius: 16,
                background: '#F1F3F6',
                color: '#32374E',
                fontSize: 40,
              }}
            >
              {index + 1}
            </div>
          )}
          {...props}
        />
      </div>
      <div style={{ display: 'flex', gap: 12, alignItems: 'center', padding: 16 }}>
        <Choices names={['next', 'jump']} onChoose={(name) => showNext(name === 'next')} />
        {state}
      </div>
    </>
  );
}

export default {
  title: 'Pager',
  exhibits: [
    { name: 'Turned by its owner alone', dark: true, show: () => <Pager physics={notScrollable} /> },
    { name: 'A loop', dark: true, show: () => <Pager loop /> },
    { name: 'The last item first', dark: true, show: () => <Pager transformer={reversedAccordion} /> },
  ],
} satisfies Gallery;
