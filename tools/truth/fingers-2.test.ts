/*
 * Registers the habitual-tap tests for part 1, counted from 0.
 */
import { tapEverywhere } from './fingers';

tapEverywhere(1, 3);
