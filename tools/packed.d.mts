/*
 * Lets TypeScript code use the plugin, which is written in plain JavaScript.
 */
import type { Plugin } from 'vite';
export function packed(): Plugin;
