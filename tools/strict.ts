// What every test can count on: the same chance and the same hour on any machine, on any day.
import { clock } from '@engine/clock';
import { faults } from '@engine/fault';
import { beforeEach } from 'vitest';
import { seed, sequence } from '../server/frame/random';
import { clock as serverClock } from '../server/frame/time';

/** a Wednesday; both clocks stand still until a test moves them on */
const NOON = '2024-05-01T12:00+08:00';
clock.set(NOON);
serverClock.set(NOON);

/** what fails with this course of chance fails again with it; SEED=2 takes another one */
const SEED = Number(process.env.SEED ?? 1);
let chance = sequence(SEED);
Math.random = () => chance();
beforeEach(() => {
  chance = sequence(SEED);
  seed(SEED);
});

// in the game a fault in a handler is logged and the rest goes on; in a test it fails the test
faults.report = error => {
  throw error;
};

// what the game notes of its traffic would drown what tests say
console.debug = () => {};
