/** The code by which a server answers that it sends no weekly reports, so that there is nothing to subscribe to. */
export const NO_REPORTS = 501;
