import { Component } from '@engine';

/** For whatever a developer wants to try. */
export class Test123 extends Component {}
