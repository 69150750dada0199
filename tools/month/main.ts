// Prints a line of JSON for each day, and one with what else was found: node main.js KIND DAYS
import { Goals } from './goals';
import { triedInVain } from './hand';
import { lifeOf } from './life';
import { dearerOffers } from './offers';

const [kind = 'twice', days = '30'] = process.argv.slice(2),
  goals = new Goals();
for (const day of lifeOf(kind, +days, goals)) console.log(JSON.stringify(day));
console.log(JSON.stringify({ ...goals, dearerOffers, vain: triedInVain() }));
