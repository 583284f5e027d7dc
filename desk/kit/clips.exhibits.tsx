import type { ReactNode } from 'react';
import type { VideoUnit } from '~/data/messages';
import { ClipPage, PlainClipPage } from './clips/clip-pages';
import { SampleUnits } from './clips/sample-units';
import type { Exhibit, Gallery } from './exhibit';
import { opener } from './opener';
import { openPage } from './sample-pages';

const page = (name: string, note: string, show: (units: VideoUnit[]) => ReactNode): Exhibit =>
  opener(name, (context) => openPage(context, <SampleUnits>{show}</SampleUnits>), note);

export default {
  title: 'Clips',
  exhibits: [
    page(
      'Study',
      'Words can be tapped, and the sentence with the new word plays three times. Turned, the clip fills the screen.',
      (units) => <ClipPage units={units} />,
    ),
    page('Clips that tell no page', 'They play by themselves.', ([unit]) => unit && <PlainClipPage unit={unit} />),
  ],
} satisfies Gallery;
