/** What a player wants to write about. */
export enum About {
  Feedback = 1,
  Service = 2,
  Complaint = 3,
}
