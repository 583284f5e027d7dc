import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { type VideoUnit, VocMetaSchema, VocSentenceSchema, type VocMetaSchema as Word } from '~/data/messages';
import { OrientationState } from '~/features/session/orientation-state';
import type { OccasionName } from '~/features/study/occasion';
import { VideoPagerProxy } from '~/features/study/video-pager-proxy';
import { VideoPagerState } from '~/features/study/video-pager-state';
import { VideoPortraitTitleBar } from '~/features/study/video-portrait-title-bar';
import { VideoStudyDataType, VideoStudyDataWrapper } from '~/features/study/video-study-data-wrapper';
import { VideoStudyPage } from '~/features/study/video-study-page';
import { routeOf } from '~/toolkit/navigation/route-view';
import { SampleUnits } from './clips/sample-units';
import type { Exhibit, Gallery } from './exhibit';
import { opener } from './opener';
import { openPage } from './sample-pages';

/** A page with the card of one word. */
class CardPage extends OrientationState<{ record: VideoStudyDataWrapper; occasion: OccasionName }> {
  private readonly _pager = new VideoPagerState({
    initialData: this.props.record,
    occasion: this.props.occasion,
  });

  override initState() {
    super.initState();
    this.props.record.inheritedModel.showWordCard();
  }

  override buildContent() {
    return (
      <VideoPagerProxy state={this._pager}>
        <div style={{ height: '100%', backgroundColor: '#1e2231' }}>
          <VideoStudyPage pager={this._pager} data={this.props.record} />
        </div>
        <VideoPortraitTitleBar pager={this._pager} onBack={() => routeOf(this)?.close()} />
      </VideoPagerProxy>
    );
  }
}

type Change = (unit: VideoUnit) => void;

const { STUDY_UNIT_DATA, LOADING_VOC_ID_ACTION } = VideoStudyDataType;

function card(name: string, change: Change, occasion: OccasionName = 'studySession'): Exhibit {
  const type = occasion === 'studySession' ? STUDY_UNIT_DATA : LOADING_VOC_ID_ACTION;
  return opener(name, (context) =>
    openPage(
      context,
      <SampleUnits>
        {([videoUnit]) => {
          if (!videoUnit) return null;
          change(videoUnit);
          return <CardPage record={new VideoStudyDataWrapper(type, { videoUnit })} occasion={occasion} />;
        }}
      </SampleUnits>,
    ),
  );
}

const withWord =
  (word: MessageInitShape<typeof Word>): Change =>
  (unit) => {
    unit.vocMeta = create(VocMetaSchema, { vocId: 1n, ...word });
  };

const sentence = {
  source: 'You can find it in any dictionary.',
  target: '你可以在任何一本词典里找到它。',
  sourceHighlight: [{ start: 23, end: 33 }],
  targetHighlight: [{ start: 8, end: 10 }],
};

const dictionary = create(VocSentenceSchema, {
  vocInfo: { vocMeta: { vocId: 2n, vocabulary: 'dictionary', explains: ['n. 词典；字典'] } },
  sentence: [sentence],
});

export default {
  title: 'Word cards',
  exhibits: [
    card('After a clip', () => {}),
    card('In its new-words book, with its roots', (unit) => {
      unit.isUnknown = 1;
      withWord({
        vocabulary: 'react',
        pronounces: [{ type: 'US', phonetic: 'riˈækt', audioId: 'float.us' }],
        explains: ['v. 反应；起作用'],
        morpheme: {
          explanation: 're 回 + act 行动 -> 作出回应的行动',
          explaHighlight: [
            { startIdx: 0, endIdx: 2 },
            { startIdx: 7, endIdx: 10 },
          ],
          associationWords: [
            { vocabulary: 'reaction', primaryExplains: ['反应', '起作用'], vocHighlight: [{ startIdx: 2, endIdx: 5 }] },
            { vocabulary: 'actor', primaryExplains: ['演员'], vocHighlight: [{ startIdx: 0, endIdx: 3 }] },
            { vocabulary: 'interactive', primaryExplains: ['互动的'], vocHighlight: [{ startIdx: 5, endIdx: 8 }] },
          ],
        },
      })(unit);
    }),
    card('All too long', (unit) => {
      const phonetic = 'ˌɪntəˌnæʃənəlaɪˈzeɪʃənˌɪntəˌnæʃənəl';
      withWord({
        vocabulary: 'counterrevolutionaries-internationalization',
        pronounces: [
          { type: 'US', phonetic, audioId: 'float.us' },
          { type: 'UK', phonetic, audioId: 'float.uk' },
        ],
        explains: Array(6).fill(
          'n. 国际化；使某事物在多个国家之间通行、适用或受到承认的过程；（软件）支持多种语言和地区的设计',
        ),
      })(unit);
      const { focusSentence } = unit.itemDetail?.itemMeta ?? {};
      if (!focusSentence) return;
      focusSentence.source = `${focusSentence.source} `.repeat(5);
      focusSentence.target = focusSentence.target.repeat(5);
    }),
    card('Almost nothing', (unit) => {
      withWord({ vocabulary: 'a' })(unit);
      if (unit.itemDetail?.itemMeta) unit.itemDetail.itemMeta = { ...unit.itemDetail.itemMeta, posterImgUrl: '' };
    }),
    card('Of an answer sheet', () => {}, 'answerSheet'),
    card('Of a search', () => {}, 'search'),
    opener('Without a clip', (context) =>
      openPage(
        context,
        <CardPage
          record={new VideoStudyDataWrapper(LOADING_VOC_ID_ACTION, { vocSentence: dictionary })}
          occasion="list"
        />,
      ),
    ),
  ],
} satisfies Gallery;
