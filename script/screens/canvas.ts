import { Node } from '@engine';

/** Screens, toasts and flying coins stand on it. The program puts it on its scene; (0, 0) is the screen's middle. */
export const canvas = new Node({ name: 'Canvas', left: 0, right: 0, top: 0, bottom: 0 });
