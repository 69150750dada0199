import type { Browser } from 'playwright-core';

export function openBrowser(): Promise<Browser>;
export function serveSources(options?: {
  said?: (text: string) => void;
  steady?: boolean;
}): Promise<{ address: string; close(): Promise<void> }>;
