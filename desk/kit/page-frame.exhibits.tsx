import { BackButtonStyle, KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { KivoBottomButton } from '~/kit/bottom-button';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { Gallery } from './exhibit';

const action = <KivoGestureDetector style={{ padding: 12, color: 'var(--accent)' }}>保存</KivoGestureDetector>;

export default {
  title: 'Page frame',
  exhibits: [
    {
      name: 'Scaffold with bar and foot',
      height: 480,
      show: () => (
        <KivoScaffold
          appBar={<KivoCustomAppBar titleText="学习计划" rightAction={action} />}
          body={
            <div style={{ display: 'flex', flexDirection: 'column', height: '100%' }}>
              <div style={{ flex: 1, backgroundColor: 'var(--page)' }} />
              <KivoBottomButton text="确认保存" onPressed={() => {}} />
            </div>
          }
        />
      ),
    },
    {
      name: 'Foot with a disabled button',
      show: () => <KivoBottomButton text="确认保存" isEnabled={false} onPressed={() => {}} />,
    },
    { name: 'Without a title', show: () => <KivoCustomAppBar /> },
    {
      name: 'Long title',
      note: 'It moves aside before it is cut.',
      show: () => <KivoCustomAppBar titleText="我的生词本里所有的单词和例句" rightAction={action} />,
    },
    {
      name: 'Title too long',
      show: () => (
        <KivoCustomAppBar titleText="The longest title that anybody ever gave to a page" rightAction={action} />
      ),
    },
    {
      name: 'Filled, black cross',
      show: () => (
        <KivoCustomAppBar titleText="反馈" backgroundColor="#F6F8FB" backButtonStyle={BackButtonStyle.CLOSE_BLACK} />
      ),
    },
    {
      name: 'White arrow',
      dark: true,
      show: () => <KivoCustomAppBar title={<span>挑战大厅</span>} backButtonStyle={BackButtonStyle.ARROW_WHITE} />,
    },
    {
      name: 'White cross',
      dark: true,
      show: () => <KivoCustomAppBar title={<span>每日挑战</span>} backButtonStyle={BackButtonStyle.CLOSE_WHITE} />,
    },
    {
      name: 'Own left action',
      show: () => <KivoCustomAppBar titleText="搜索" leftAction={<KivoAppBarBackButton.closeIcon />} />,
    },
  ],
} satisfies Gallery;
