/** Has a number among the models, and nothing to do: no ruins are open to the player. */
export class AncientRuinsModel {}
