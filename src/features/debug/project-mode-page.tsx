import type { ReactNode } from 'react';
import {
  debugPaintSizeEnabled,
  debugPPEEnabled,
  forceLandingProcessEnabled,
  wantsChallengeHint,
  webDebuggingEnabled,
} from '~/data/debug-settings';
import { isOnTestService } from '~/data/network-config';
import { prefersPortrait } from '~/data/orientation-config';
import { Preference } from '~/data/preference';
import { SpUtil } from '~/data/preferences';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { deployment } from '~/host/deployment';
import { processId } from '~/host/device';
import { ProjectModePlugin } from '~/host/project-mode';
import { copyText } from '~/kit/copy-text';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { TextEditingController, TextField } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './debug.module.css';
import { DebugPage, LinkRow, Row, SmallButton, Tick } from './debug-page';
import { ExerciseSwitch } from './exercise-switch';
import { exitSoon, signOutAndExit, switchNewUserMode } from './exit-app';
import { HttpList } from './http-list';
import { MessageList } from './message-list';
import { SchemaTest } from './schema-test';
import { ServerList } from './server-list';
import { TestEntryList } from './test-entry-list';

interface Switch {
  title: string;
  setting: Preference<boolean>;
  /** Runs after a change. It ends the app where the new value counts only from the next start on. */
  apply?: (isOn: boolean) => void;
}

/** The groups of the A/B test that testers can choose: the default, A or B. */
const abTestGroups = ['默认', '强制A模式', '强制B模式'];
const abTestGroup = new Preference(SpKeys.abTestGroupValue, 0);

declare module '~/kit/router/routes' {
  interface Routes {
    '//project_mode': NoParams;
  }
}

/** The testers' tools: which service the app uses, what it has stored, and what it does differently for testers. */
export class ProjectMode extends StatefulWidget {
  private readonly _verifyUrl = this.own(new TextEditingController(deployment.eventVerifyUrl));
  private _isVerifyingEvents = false;
  private _isNewUser = false;
  private _serverHost = deployment.serviceHost;
  private _buildInfo: Record<string, string> = {};

  private readonly _switches: Switch[] = [
    { title: '打开布局查看器', setting: debugPaintSizeEnabled, apply: exitSoon },
    { title: 'PPE', setting: debugPPEEnabled },
    {
      title: '强制走新手流程',
      setting: forceLandingProcessEnabled,
      apply: (isOn) => isOn && void signOutAndExit(),
    },
    { title: '打开web调试', setting: webDebuggingEnabled, apply: exitSoon },
    { title: '打开竖屏模式', setting: prefersPortrait },
  ];

  override initState() {
    void this._load();
  }

  private async _load() {
    const buildInfo = await ProjectModePlugin.getBuildInfo();
    const userId = (await User.instance.isLogin()) ? String(User.instance.userId) : '未登录';
    const serverHost = await ProjectModePlugin.getServerHost();
    console.log(` debug server:${serverHost}`);
    const isNewUser = await ProjectModePlugin.isNewUserMode();
    const isVerifying = await readVerifying();
    this.setState(() => {
      this._buildInfo = { ...buildInfo, user_id: userId };
      this._serverHost = serverHost || this._serverHost;
      this._isNewUser = isNewUser;
      this._isVerifyingEvents = isVerifying;
    });
  }

  /** Switches the check of analytics events on or off. While it is on, the host sends them to the typed address. */
  private readonly _setAppLogVerify = async () => {
    const isOn = !this._isVerifyingEvents;
    const url = isOn ? this._verifyUrl.value.trim() : '';
    if (isOn && !url) return;
    await (await SpUtil.getInstance()).putBool(SpKeys.appLogVerifyEnable, isOn);
    this.setState(() => {
      this._isVerifyingEvents = isOn;
    });
    await ProjectModePlugin.setApplogVerify(url, isOn);
  };

  private readonly _clearUserData = () =>
    this.act(async () => {
      if (!(await isOnTestService())) ToastUtil.showShortToast('只有QTX环境，才能重置');
      else if (answerOf(await service.ClearUserData())) KivoRouter.navigatorBackToHomeNewCreate(this);
      else ToastUtil.showShortToast('重置失败');
    });

  private readonly _clockIn = () =>
    this.act(async () => {
      if (!(await isOnTestService())) {
        ToastUtil.showShortToast('需要在QTX环境');
        return;
      }
      const answer = answerOf(await service.ClockIn({ nonSense: 0 }));
      if (!answer) return;
      ToastUtil.showShortToast(`打卡成功, \n已打${answer.clockInDays}天, 连续${answer.conseClockInDays}天`);
    }, 'clock in');

  private readonly _selectServer = () =>
    void showDialog(this, { builder: () => <ServerList />, barrierDismissible: true });

  private readonly _switch = async ({ setting, apply }: Switch, isOn: boolean) => {
    if (await setting.save(isOn)) apply?.(isOn);
  };

  override build() {
    const open = (page: ReactNode) => () => void KivoRouter.navigatorPushByWidget(this, page);
    return (
      <DebugPage title="debug info">
        <Row title="埋点验证:">
          <SmallButton text={this._isVerifyingEvents ? '已开启' : '未开启'} onTap={this._setAppLogVerify} />
          <TextField
            controller={this._verifyUrl}
            placeholder="请输入埋点上报地址"
            className={styles.input}
            inputMode="url"
          />
        </Row>
        <Row title="一键重置已学词书">
          <SmallButton text="重置" onTap={this._clearUserData} />
        </Row>
        <Row title="手动打卡">
          <SmallButton text="打卡" onTap={this._clockIn} />
        </Row>
        <Row title={`新用户模式\n(mode=${this._isNewUser})`}>
          <SmallButton text="还原did" onTap={() => switchNewUserMode(false)} />
          <SmallButton text="生成新did" onTap={() => switchNewUserMode(true)} />
        </Row>
        <LinkRow title="选择服务器:" value={this._serverHost} onTap={this._selectServer} />
        <LinkRow title="测试Entry" onTap={open(<TestEntryList />)} />
        <LinkRow title="消息列表" onTap={open(<MessageList />)} />
        <LinkRow title="zembo请求列表" onTap={open(<HttpList />)} />
        <LinkRow title="Schema测试" onTap={open(<SchemaTest />)} />
        {this._switches.map((item) => (
          <Row key={item.title} title={item.title}>
            <Tick
              aria-label={item.title}
              value={this.follow(item.setting)}
              onChanged={(isOn) => void this._switch(item, isOn)}
            />
          </Row>
        ))}
        <Row title="挑战万词王提示答案">
          <Tick
            aria-label="挑战万词王提示答案"
            value={this.follow(wantsChallengeHint)}
            onChanged={(isOn) => {
              wantsChallengeHint.value = isOn;
            }}
          />
        </Row>
        <Row title="练习题支持类型">
          <ExerciseSwitch />
        </Row>
        <Row title="选择AB-TEST">
          <div className={styles.ticks} role="radiogroup" aria-label="选择AB-TEST">
            {abTestGroups.map((label, group) => (
              <Tick
                key={label}
                label={label}
                isRadio
                value={this.follow(abTestGroup) === group}
                onChanged={() => void abTestGroup.save(group)}
              />
            ))}
          </div>
        </Row>
        <Row title="build info (长按复制)" />
        {Object.entries(this._buildInfo).map(([name, value]) => (
          <div key={name} className={styles.info}>
            <span>{name}</span>
            <KivoGestureDetector onLongPress={() => void copyText(value, '已复制')}>{value}</KivoGestureDetector>
          </div>
        ))}
      </DebugPage>
    );
  }
}

/** Whether analytics events are being checked. That ends with the app, so the first call of each run sets it to off. */
async function readVerifying(): Promise<boolean> {
  const preferences = await SpUtil.getInstance();
  const process = await processId();
  if (preferences.getInt(SpKeys.lastAppLogVerifyEnablePID, 0) === process) {
    return preferences.getBool(SpKeys.appLogVerifyEnable, false);
  }
  void preferences.putInt(SpKeys.lastAppLogVerifyEnablePID, process);
  void preferences.putBool(SpKeys.appLogVerifyEnable, false);
  return false;
}
