/*
 * Checks where a page parameter comes from by replacing location and the page's globals. The
 * address is asked first and the global second; names ending in Url must also pass the host check.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '../names/settings';
import { getPageParameter, getQueryVariable } from './page';

const open = (address: string) => vi.stubGlobal('location', new URL(address));

afterEach(() => {
  settings.trustedHosts = '';
});

test('the query wins over a global of the page, an empty value counts as absent', () => {
  open('https://game.example/?wss=0&verID=&gameID=10%31');
  vi.stubGlobal('wss', true);
  vi.stubGlobal('verID', '2.0.0');
  // The '0' from the link is a non-empty text and so beats the global, and %31 stays undecoded.
  expect(['wss', 'verID', 'gameID', 'gamePackageID'].map(getPageParameter)).toEqual([
    '0',
    '2.0.0',
    '10%31',
    '',
  ]);

  open('https://game.example/');
  expect(getPageParameter('wss')).toBe('true');
  expect(getQueryVariable('wss')).toBe('');
  vi.stubGlobal('wss', false);
  expect(getPageParameter('wss')).toBe('');
});

test('a link leads only to trusted services', () => {
  const linked = (address: string) => {
    open('https://game.example/?managerVerUrl=' + address);
    return getPageParameter('managerVerUrl');
  };
  // Hosts are compared together with their port; a relative address such as /v/ resolves to the
  // page's own host.
  settings.trustedHosts = 'ops.example,test.example:8080';
  for (const good of ['https://game.example/v/', 'http://ops.example/', 'https://test.example:8080/', '/v/'])
    expect(linked(good), good).toBe(good);
  for (const bad of [
    'https://evil.example/',
    '//evil.example/',
    'https://game.example@evil.example/',
    'javascript:alert(1)',
    'http://',
  ])
    expect(linked(bad), bad).toBe('');

  // A refused link falls back to the page's global, whose host is not checked.
  vi.stubGlobal('managerVerUrl', 'https://anywhere.example/');
  expect(linked('https://evil.example/')).toBe('https://anywhere.example/');
});
