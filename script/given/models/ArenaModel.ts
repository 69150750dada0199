/** Has a number among the models, and nothing to do: the ladder is kept by OfficialdomModel. */
export class ArenaModel {}
