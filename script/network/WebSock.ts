/** Binary frames over a WebSocket. The end of a socket is reported once, unless it was closed from here. */
export class WebSock {
  onConnected = () => {};
  onMessage = (_frame: Uint8Array) => {};
  onError = (event: unknown) => console.error(event);
  onClosed = (_event?: unknown) => {};
  private socket?: WebSocket;

  connect(url: string) {
    this.close();
    try {
      this.open(new WebSocket(url));
    } catch (error) {
      // an address that is none, or one that this page may not use
      this.onError(error);
      this.onClosed();
    }
  }
  private open(socket: WebSocket) {
    this.socket = socket;
    socket.binaryType = 'arraybuffer';
    // what a socket given up still reports concerns nobody
    const hear =
      <Event>(report: (event: Event) => void) =>
      (event: Event) => {
        if (this.socket === socket) report(event);
      };
    socket.onopen = hear(() => this.onConnected());
    socket.onmessage = hear(({ data }) => this.onMessage(new Uint8Array(data)));
    socket.onerror = hear(event => this.onError(event));
    socket.onclose = hear(event => {
      this.socket = undefined;
      this.onClosed(event);
    });
  }

  get isOpen() {
    return this.socket?.readyState === WebSocket.OPEN;
  }
  send(frame: Uint8Array<ArrayBuffer>) {
    this.socket?.send(frame);
  }
  close(code?: number, reason?: string) {
    const { socket } = this;
    this.socket = undefined;
    socket?.close(code, reason);
  }
}
