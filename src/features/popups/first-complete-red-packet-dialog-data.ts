let needShow = false;
let wasRaised = false;

/** Whether the red packet for the first completed day is still to be handed over. */
export const FirstCompleteRedPacketDialogData = {
  get needShow(): boolean {
    return needShow;
  },

  /** The first completion since the client started raises it; later ones don't raise it again. */
  raise(): void {
    if (wasRaised) return;
    wasRaised = true;
    needShow = true;
  },

  lower(): void {
    needShow = false;
  },
};
