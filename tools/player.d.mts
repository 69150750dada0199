/*
 * Types for driving the game in a browser: serve a build, visit its address, act through the
 * player.
 */
import type { Browser, Page } from 'playwright-core';

interface Size {
  width: number;
  height: number;
}
/**
 * Pass PHONE itself: visit compares by identity, and a copy loses the doubled pixel density.
 */
export const PHONE: Size, DESK: Size;

export class Player {
  page: Page;
  errors: string[];
  see(words: string, timeout?: number): Promise<{ x: number; y: number }>;
  tap(words: string): Promise<void>;
  type(shown: string, text: string): Promise<void>;
  shot(step: string): Promise<void>;
  leave(): Promise<void>;
}
export function serveGame(): Promise<{ address: string; close(): Promise<void> }>;
export function visit(browser: Browser, address: string, size: Size, name?: string): Promise<Player>;
