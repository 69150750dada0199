/*
 * Registers the habitual-tap tests for part 0 of three.
 */
import { tapEverywhere } from './fingers';

tapEverywhere(0, 3);
