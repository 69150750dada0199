/*
 * Registers the habitual-tap tests for part 2, the last of three.
 */
import { tapEverywhere } from './fingers';

tapEverywhere(2, 3);
