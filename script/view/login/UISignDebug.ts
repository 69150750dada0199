import { Button, EditBox, ref } from '@engine';
import { TabGroup } from '@kit';
import { encode } from '../../data/login/query';
import { settings } from '../../names/settings';
import { UIView } from '../../screens/UIView';

type Choice = readonly [label: string, value: string];
const choicesOf = (setting: string) =>
  setting.split(',').map((entry): Choice => {
    const [label = '', ...address] = entry.split('=');
    return [label, address.join('=')];
  });

/** builds of the client, by their folder; clients and login servers, by their address */
export const VERSIONS: Choice[] = [
    ['开发版', ''],
    ['稳定版', 'build/'],
  ],
  CLIENTS = choicesOf(settings.debugClients),
  SERVERS = choicesOf(settings.debugServers);

/** Developers choose here which client they open, for which account and on which server. */
export class UISignDebug extends UIView {
  private csEditBox = ref(EditBox);
  private versions = ref(TabGroup);
  private clients = ref(TabGroup);
  private servers = ref(TabGroup);
  private begin = ref(Button);
  private version = '';
  /** this page, until another is chosen */
  private client?: string;
  private server = '';

  start() {
    this.versions.onChange = index => (this.version = VERSIONS[index]![1]);
    this.clients.onChange = index => (this.client = CLIENTS[index]![1]);
    this.servers.onChange = index => (this.server = SERVERS[index]![1]);
    this.begin.onTap = () => this.onStartGame();
  }
  private onStartGame() {
    const account = encode(this.csEditBox.text);
    // the scheme alone means this page
    const client = this.client ?? location.protocol;
    location.assign(`${client}${this.version}?&isDebug=0&username=${account}&serverUrl=${this.server}`);
  }
}
