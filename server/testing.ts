// For the tests of services: players without a screen, and a world of its own for each test.
import { beforeEach } from 'vitest';
import { openGame } from './frame/game';

export * from '../tools/visitor';
beforeEach(() => openGame());
