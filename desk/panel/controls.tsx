import { type ReactNode, useState } from 'react';
import type { Desk } from '../host/desk';
import type { AccountOutcome } from '../host/settings';
import { Actions } from './actions';
import css from './controls.module.css';
import { FieldScope, Group, Menu, Segments, Switch, Text } from './fields';
import { ClockField, InsetsField, LearnerForm, LearnerRow, MessageForm, RouteForm, ScenarioForm } from './forms';
import { LearnerCoins } from './learner-coins';
import { LearnerRecord } from './learner-record';
import { StorageGroups } from './storage';

const screenSizes = ['390 × 844', '375 × 667', '360 × 780', '430 × 932', '320 × 568'];

const outcomeLabels: Record<AccountOutcome, string> = {
  done: 'Works',
  'no phone': 'Works, no phone number',
  'phone needed': 'Asks for a phone number',
  captcha: 'Captcha first',
  'captcha error': 'Captcha first, in an error',
  refused: 'No success',
  failed: 'Error with a message',
  silent: 'Error without a message',
  session_expired: 'Error session_expired',
  '-5011': 'Error -5011: invalid',
  '3': 'Error 3: cancelled',
  '1001': 'Error 1001: number taken',
  '1030': 'Error 1030: linked elsewhere',
  '1039': 'Error 1039: not by phone',
  '1041': 'Error 1041: other link',
};

/** The outcomes that a menu offers for an account operation: its `own`, and those that all operations have. */
function outcomeOptions(...own: AccountOutcome[]): [AccountOutcome, string][] {
  const all: AccountOutcome[] = ['done', ...own, 'refused', 'failed', 'silent'];
  return all.map((outcome) => [outcome, outcomeLabels[outcome]]);
}

const tabs: Record<string, ReactNode> = {
  Phone: (
    <>
      <Group title="App">
        <Segments
          name="platform"
          label="Platform"
          restarts
          options={[
            ['android', 'Android'],
            ['ios', 'iOS'],
          ]}
        />
        <Text name="manufacturer" label="Manufacturer" />
        <Text name="sdkLevel" label="Android SDK level" />
        <Text name="appVersion" label="App version" restarts />
        <Switch name="newVersion" label="Newer version in the store" restarts />
        <Switch name="projectMode" label="Project mode" restarts />
      </Group>
      <Group title="Network">
        <Segments
          name="connectivity"
          label="Network"
          options={[
            ['wifi', 'Wi-Fi'],
            ['mobile', 'Mobile'],
            ['none', 'Offline'],
            ['failing', 'Unknown'],
          ]}
        />
        <Text name="networkDelay" label="Network delay, ms" />
      </Group>
      <Group title="Screen">
        <Menu name="screen" label="Screen size" options={screenSizes.map((size) => [size, size])} />
        <InsetsField />
        <Segments
          name="keyboard"
          label="Keyboard"
          options={[
            ['auto', 'With fields'],
            ['shown', 'Shown'],
            ['hidden', 'Hidden'],
          ]}
        />
        <Text name="keyboardHeight" label="Keyboard height" />
        <ClockField />
      </Group>
    </>
  ),
  System: (
    <>
      <Group title="Permissions">
        <Segments
          name="notificationPermission"
          label="Notifications"
          options={[
            [1, 'Allowed'],
            [0, 'Refused'],
            [-1, 'Not asked'],
          ]}
        />
        <Segments
          name="notificationAnswer"
          label="When asked"
          options={[
            ['allow', 'Allow'],
            ['refuse', 'Refuse'],
          ]}
        />
        <Switch name="lockScreenPermission" label="Show on lock screen" />
        <Switch name="floatingWindowPermission" label="Show over other apps" />
      </Group>
      <Group title="Other apps">
        <Segments
          name="shareAnswer"
          label="Share"
          options={[
            ['done', 'Done'],
            ['false', 'False'],
            ['failed', 'Fails'],
          ]}
        />
        <Menu
          name="picture"
          label="Camera and album"
          options={[
            ['sample', 'A sample picture'],
            ['file', 'A file of yours'],
            ['gif', 'An animated GIF'],
            ['nothing', 'Nothing'],
            ['denied', 'Access denied'],
          ]}
        />
        <Text name="clipboard" label="Clipboard" />
      </Group>
      <Group title="Remote settings">
        <Text name="appConfig" label="app_config" />
        <Text name="goldCoin" label="glod_coin" />
      </Group>
    </>
  ),
  Account: (
    <>
      <Group title="Learner">
        <LearnerRow />
        <Text name="smsCode" label="Code in text messages" />
        <Text name="accountDelay" label="Account delay, ms" />
        <Menu
          name="profile"
          label="Profile"
          options={[
            ['full', 'Name and picture'],
            ['linked name', 'Name from a linked account'],
            ['foreign picture', 'Picture from elsewhere'],
          ]}
        />
      </Group>
      <Group title="How it ends">
        <Menu
          name="sendSmsCode"
          label="Send a code"
          options={outcomeOptions('captcha', 'captcha error', '1001', '1039')}
        />
        <Menu
          name="phoneLogin"
          label="Sign in by phone"
          options={outcomeOptions('captcha', 'captcha error', 'no phone')}
        />
        <Menu
          name="wechatLogin"
          label="Sign in with WeChat"
          options={outcomeOptions('no phone', 'phone needed', '3')}
        />
        <Menu name="appleLogin" label="Sign in with Apple" options={outcomeOptions('no phone', '1001')} />
        <Menu
          name="bindPhone"
          label="Bind a phone"
          options={outcomeOptions('captcha', 'captcha error', '1041', '1030')}
        />
        <Menu name="bindWechat" label="Link WeChat" options={outcomeOptions('1030', '1041')} />
        <Menu name="renewSession" label="Renew the session" options={outcomeOptions('session_expired', '-5011')} />
        <Menu name="logout" label="Sign out" options={outcomeOptions()} />
        <Segments
          name="refreshCaptcha"
          label="New captcha"
          options={[
            ['done', 'Comes'],
            ['refused', 'Refused'],
          ]}
        />
      </Group>
      <Group title="On this phone">
        <Segments
          name="wechatInstalled"
          label="WeChat"
          options={[
            ['yes', 'Yes'],
            ['no', 'No'],
            ['no answer', 'No answer'],
          ]}
        />
        <Segments
          name="appleSupported"
          label="Apple sign-in"
          options={[
            ['yes', 'Yes'],
            ['no', 'No'],
            ['no answer', 'No answer'],
          ]}
        />
      </Group>
    </>
  ),
  Service: (
    <>
      <LearnerForm />
      <ScenarioForm />
      <MessageForm />
      <RouteForm />
      <LearnerCoins />
      <LearnerRecord />
    </>
  ),
  Storage: <StorageGroups />,
};

/** The part of the panel that changes the phone, its system and its service. */
export function Controls({ desk }: { desk: Desk }) {
  const [tab, setTab] = useState('Phone');
  const [search, setSearch] = useState('');
  const shownTabs = search ? Object.keys(tabs) : [tab];
  return (
    <section className={css.controls}>
      <Actions desk={desk} />
      <input
        type="search"
        placeholder="Find a control"
        aria-label="Find a control"
        value={search}
        onChange={({ target }) => setSearch(target.value)}
      />
      <nav className={css.tabs}>
        {Object.keys(tabs).map((name) => (
          <button key={name} type="button" aria-pressed={!search && name === tab} onClick={() => setTab(name)}>
            {name}
          </button>
        ))}
      </nav>
      <FieldScope.Provider value={{ desk, search }}>
        <div key={tab} className={css.groups}>
          {shownTabs.map((name) => (
            <div key={name}>{tabs[name]}</div>
          ))}
        </div>
      </FieldScope.Provider>
    </section>
  );
}
