import { type Operations, operations } from '~/data/operations';
import { User, UserLoginType } from '~/data/user';
import type { HostMap, HostValue } from '~/host/port';
import { withScreen } from '~/kit/client-screen.testing';
import { setTargetPlatform } from '~/toolkit/platform';
import { Signal } from '~/toolkit/signal';
import { lifecycle } from '~/toolkit/window';
import type { Desk } from './host/desk';
import type { Settings } from './host/settings';
import { startFreshDesk } from './host/start';

/** The client on the desk's phone and with the desk's service, which keeps what the learner does. */
export class DeskClient extends withScreen(Object) {
  private constructor(readonly desk: Desk) {
    super();
  }

  /**
   * Starts a client on a phone of its own, with a learner signed in who has studied for some months. With `firstStart`,
   * it is a newcomer. The text "home learn" stands in for the home page.
   */
  static async start(settings: Partial<Settings> = {}): Promise<DeskClient> {
    const client = new DeskClient(await startFreshDesk(settings));
    const { phone } = client.desk;
    setTargetPlatform(phone.platform);
    // The client is in the background while the learner is somewhere else on the phone.
    lifecycle.value = 'resumed';
    phone.visiting.addListener(() => {
      lifecycle.value = phone.visiting.value ? 'paused' : 'resumed';
    });
    await client.signIn();
    await client.show(<div>home learn</div>);
    return client;
  }

  /** How many requests for an operation the phone has answered. That includes those that didn't reach the service. */
  countRequests(name: keyof Operations): number {
    return this.desk.calls.filter(({ channel, args, answer }) => answer !== undefined && asksFor(name, channel, args))
      .length;
  }

  /** Holds back the calls of a method, or of an operation, until the function that this returns is called. */
  holdCalls(name: string): () => void {
    const { reached, complete } = new Signal();
    const { phone } = this.desk;
    const invoke = phone.invoke.bind(phone);
    phone.invoke = async (channel, method, args) => {
      if (method === name || asksFor(name, channel, args)) await reached;
      return invoke(channel, method, args);
    };
    return complete;
  }

  async signIn(phone: string | null = '+8613800000000'): Promise<void> {
    const { accounts } = this.desk.phone;
    accounts.signIn({ mobile: phone });
    const { userId } = this.desk.phone;
    await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId, phone });
  }

  async signOut(): Promise<void> {
    this.desk.phone.accounts.signOut();
    await User.instance.update({ isLoggedIn: false });
  }
}

const asksFor = (operation: string, channel: string, args?: HostValue) =>
  channel === 'wj_network' &&
  new URL(String((args as HostMap).url)).pathname === operations[operation as keyof Operations]?.path;
