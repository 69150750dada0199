/** Where something stands, and where it may go from there. */
export class StateMachine<State> {
  is_lock = false;

  constructor(
    public state: State,
    private readonly states: ReadonlyMap<State, readonly State[]>,
  ) {}

  _reset(state: State) {
    this.state = state;
    this.is_lock = false;
  }
  lock() {
    this.is_lock = true;
  }
  unlock() {
    this.is_lock = false;
  }
  is_state(...states: State[]) {
    return states.includes(this.state);
  }
  /** one of these, and not locked */
  is_state_lock(...states: State[]) {
    return !this.is_lock && this.is_state(...states);
  }
  /** A lock holds back only those who ask with the mode "Lock". */
  can_go_state(target: State, mode: 'Unlock' | 'Lock' = 'Unlock') {
    const isFree = mode === 'Unlock' || !this.is_lock;
    return isFree && !!this.states.get(this.state)?.includes(target);
  }
  try_go_state(target: State, mode?: 'Unlock' | 'Lock') {
    const isAllowed = this.can_go_state(target, mode);
    if (isAllowed) this.state = target;
    return isAllowed;
  }
}
