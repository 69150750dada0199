/** Kinds of tasks and of the score rewards that are claimed for them. */
export enum TaskType {
  Subtask = 0,
  Main = 1,
  Achievement = 2,
  Day = 3,
  Week = 4,
  Donation = 6,
  unionBoss = 16,
  unionBossHurt = 17,
  passBeheading = 18,
}

/** State of the main-line task on the home panel. */
export enum TaskStatus {
  Ongoing = 1,
  Completed = 2,
  Received = 3,
  Unlocked = 4,
}

/** Kinds of claims as the progress screens name them: `type` of TaskRewardConfig rows. */
export enum gressReward {
  seven = 1,
  qdhd = 14,
}
