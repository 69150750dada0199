/** the page's own server, where nothing else is set */
const home = globalThis.location?.origin ?? 'http://localhost';

const DEFAULTS = {
  /** hosts to which a link to the game may point its services, joined by ','; the page's own host always may */
  trustedHosts: '',
  /** management service: the game's configuration, and its notices */
  managerVerUrl: `${home}/version/`,
  managerBroadUrl: `${home}/broadcastList/`,
  /** server list and server selection, until the game's configuration names their address */
  loginServerUrl: `${home}/`,
  /** single configuration tables, and archives of all of them */
  tablesUrl: `${home}/tables/`,
  tableStoreUrl: `${home}/`,
  /** pictures that are fetched by their path */
  contentUrl: `${home}/`,
  /** login steps are reported here: by builds with a login SDK, and by those without */
  loginReportUrl: `${home}/api/player/loginProcess`,
  testReportUrl: `${home}/player/loginProcess`,

  deviceId: 'e1f0a9d8c7b6a5f4e3d2c1b0a9f8e7d6c5b4a3f2',
  loginToken: '',
  testAccount: '',
  testPassword: '',

  /** what the sign-in of developers offers, as name=address, joined by ','; an empty address is the page's own */
  debugClients: '默认=',
  debugServers: `本机=${home}/`,

  /** channel aggregator */
  productCode: '71650048213976540019283746556102',
  productKey: '',

  /** mini-game host; lists are joined by ',' */
  videoAdUnit: 'b93e07a2c8f4d1e6b05c9a73e2d8f160',
  messageTemplates:
    'Qm3vTz8LpX1cWn5rYb7dKf2hJs9gNa4eUo6iRt0yVwZ,Hk2pLz7Qx3vBn8mWc1dRf5tYg9sJa6eKu4oNi0rXbZq,Tz5qWn1xLp8cVb3mKd7rYf2hGs6jNa9eUk4oRi0tPwQ',
  shareTitle: '一起来当掌门',
  shareImages: 'Rt7kLm2xQp9vZc4nWb8dKf==,Hy3sNq6wPe1uVj5oXa0mTg==',
};
type Settings = typeof DEFAULTS;

declare global {
  var gameSettings: Partial<Settings> | undefined;
}

const environment: Record<string, string | undefined> = import.meta.env ?? {};
const variable = (name: string) => 'VITE_' + name.replace(/[A-Z]/g, letter => '_' + letter).toUpperCase();

/**
 * What an operator decides: when the game is built (VITE_PRODUCT_KEY=…) or on the page that shows it
 * (gameSettings = { productKey: … }). Secrets are empty unless they are given, and never logged.
 */
export const settings = Object.fromEntries(
  Object.entries(DEFAULTS).map(([name, value]) => [
    name,
    globalThis.gameSettings?.[name as keyof Settings] ?? environment[variable(name)] ?? value,
  ]),
) as Settings;
