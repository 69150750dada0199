// What the server computes until a new player stands in his city
import { enterGame } from '../visitor';

const GOAL = 50,
  times = Array.from({ length: 20 }, () => {
    const before = process.cpuUsage();
    enterGame();
    const { user, system } = process.cpuUsage(before);
    return (user + system) / 1000;
  });
// what else runs on the machine slows some of them down
console.log(`login of a new player: ${Math.min(...times).toFixed(1)} ms of computing, goal ${GOAL} ms`);
