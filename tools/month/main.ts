// Prints a line of JSON for each day, and one for the goals of activities: node main.js KIND DAYS
import { Goals } from './goals';
import { lifeOf } from './life';

const [kind = 'twice', days = '30'] = process.argv.slice(2),
  goals = new Goals();
for (const day of lifeOf(kind, +days, goals)) console.log(JSON.stringify(day));
console.log(JSON.stringify(goals));
