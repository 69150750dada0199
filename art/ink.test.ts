/*
 * Checks which ink a colour becomes on paper and on wood, that an outline outweighs the text
 * around it, and that the inks of QUALITY reach a contrast above 4 on their grounds.
 */
import { expect, test } from 'vitest';
import { inkOf, lightOf } from './ink';
import { QUALITY } from './palette';

/**
 * These are colours of the surrounding text, not of the surface: dark letters mean paper, light
 * ones wood.
 */
const PAPER = '#4d3824',
  WOOD = '#f6e6c2',
  [gray, green, , violet, , red] = QUALITY;

test.each([
  ['a pure colour takes the tone that can be read there', '#00ff00', green[0], green[1]],
  ['red lies at both ends of the ring of colours', '#f64260', red[0], red[1]],
  ['violet', '#FF00F6', violet[0], violet[1]],
  ['our own inks stay as they are', green[0], green[0], green[1]],
  ['white is for dark surfaces only', '#FFFFFF', PAPER, '#FFFFFF'],
  ['gray is out of use on any ground', '#7d7d7d', '#7d7d7d', '#b3aca2'],
  ['black is for paper only', '#000000', '#000000', WOOD],
  ['a brown is for paper only', gray[0], gray[0], WOOD],
  ['what is no colour stays', 'nonsense', 'nonsense', 'nonsense'],
])('%s', (_, colour, onPaper, onWood) => {
  expect([inkOf(colour, PAPER), inkOf(colour, WOOD)]).toEqual([onPaper, onWood]);
});
test('an outline is a ground of its own', () => {
  // The outline's lightness is about 0.1, below the 0.25 of paper, so near-white stays although
  // the text around is dark.
  expect(inkOf('#F0F0F0', PAPER, '#884B0A')).toBe('#F0F0F0');
});
test('every ink stands out from what it is for', () => {
  const contrast = (a: string, b: string) =>
    (Math.max(lightOf(a), lightOf(b)) + 0.05) / (Math.min(lightOf(a), lightOf(b)) + 0.05);
  for (const [onPaper, onWood] of QUALITY) {
    expect(contrast(onPaper, '#efe1c1')).toBeGreaterThan(4);
    expect(contrast(onWood, '#43281a')).toBeGreaterThan(4);
  }
});
