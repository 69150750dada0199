// Prints a line of JSON for each day: node main.js KIND DAYS
import { lifeOf } from './life';

const [kind = 'twice', days = '30'] = process.argv.slice(2);
for (const day of lifeOf(kind, +days)) console.log(JSON.stringify(day));
