// In the game a fault in a handler is logged and the rest goes on; in a test it fails the test.
import { faults } from '@engine/fault';

faults.report = error => {
  throw error;
};

// what the game notes of its traffic would drown what tests say
console.debug = () => {};
