/*
 * Types the browser helpers for TypeScript callers: openEmpty needs the browser and the server
 * that the other two promise.
 */
import type { Browser, Page } from 'playwright-core';

interface Server {
  address: string;
  close(): Promise<void>;
}
export function openBrowser(): Promise<Browser>;
export function serveSources(options?: { said?: (text: string) => void; steady?: boolean }): Promise<Server>;
export function openEmpty(
  browser: Browser,
  server: Server,
  viewport?: { width: number; height: number },
): Promise<Page>;
