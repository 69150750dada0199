// What the login asks for before there is a connection: the game's configuration, notices, servers and a session.
import type { IncomingMessage } from 'node:http';
import { PRIVACY_POLICY, USER_AGREEMENT } from '@content/agreements';
import { NOTICES } from '@content/notices';
import { playerWith } from '../frame';
import { SERVER_ID, SERVER_NAME, cardOf, lordOf } from '../lords';
import { isSelling } from '../purchase';
import { openSession } from '../sessions';
import { Content, HOUR } from './content';
import { tablePlaces } from './tables';

const VERSION = '1.0.0',
  NEW_SERVER = 1,
  LONGEST_ACCOUNT = 64;

function serverList(host: string, account: string) {
  const { hostname, port } = new URL(`http://${host}`),
    player = playerWith(account);
  return {
    serviceId: SERVER_ID,
    serviceName: SERVER_NAME,
    machineCode: '',
    address: hostname,
    port: port || '80',
    version: VERSION,
    status: 1,
    areaCode: 'CN',
    bulletin: '',
    remark: '',
    current: 0,
    max: 0,
    mark: NEW_SERVER,
    enter: 1,
    recommond: 1,
    httpPort: Number(port) || 80,
    playerInfo: player ? cardOf(lordOf(player)) : '',
    testServer: 0,
    openTime: 0,
    serverType: '',
    group: 0,
    groupName: 0,
    wss: '',
  };
}

/** by path; each gets the query and the address by which the browser found this server */
const SERVICES: Record<string, (query: URLSearchParams, host: string) => unknown> = {
  '/version/': (_, host) => ({
    code: 0,
    data: {
      config: { serverUrl: `http://${host}/`, isGuide: true, pay: isSelling, isFree: true },
      version_config: { test: false, TiShen: false, iosPay: false },
      package_config: JSON.stringify(tablePlaces()),
    },
  }),
  '/broadcastList/': () => ({ code: 0, data: NOTICES }),
  '/getlist': (query, host) => ({ server: [serverList(host, query.get('memid') ?? '')] }),
  '/select'(query) {
    const account = query.get('uuid') ?? '';
    if (!account || account.length > LONGEST_ACCOUNT) return { status: 0, desc: '请重新登录' };
    return { status: 1, token: openSession(account) };
  },
  '/player/loginProcess': () => ({}),
  '/api/player/loginProcess': () => ({}),
};
/** the answer to a request of the login, if it is one */
export function managementAt({ pathname, searchParams, host }: URL, { method }: IncomingMessage) {
  return method === 'POST' ? SERVICES[pathname]?.(searchParams, host) : undefined;
}

const TEXTS = [USER_AGREEMENT, PRIVACY_POLICY].map(
  text => new Content('text/plain; charset=utf-8', text, HOUR),
);
const AGREEMENTS = encodeURI('/z用户协议');
/** what a player agrees to, the same for every channel */
export function agreementAt(path: string) {
  const [, number] = (path.startsWith(AGREEMENTS) && path.match(/\/?\d+\/userNotice([12])\.txt$/)) || [];
  return number ? TEXTS[Number(number) - 1] : undefined;
}
