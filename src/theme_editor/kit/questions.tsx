import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';

/** Dialogs that ask before many settings are overwritten at once. */
export const questions = {
  copyScheme: (
    <ConfirmDialog title="Copy to custom scheme" cancelLabel="CANCEL" confirmLabel="COPY">
      <p>Copy this color scheme to the customizable scheme?</p>
      <p>
        Current customizable light and dark color scheme will be overwritten and set to the colors of this scheme. You
        will be able to edit it and make a custom scheme with these colors as a starting point.
      </p>
    </ConfirmDialog>
  ),
  resetColors: (
    <ConfirmDialog title="Reset custom colors" cancelLabel="CANCEL" confirmLabel="RESET">
      Set custom color definitions back to their default values?
    </ConfirmDialog>
  ),
  resetTheme: (
    <ConfirmDialog title="Reset theme settings" cancelLabel="CANCEL" confirmLabel="RESET">
      Reset all theme settings back to their default values? Persisted theme settings will also be updated to default
      values. Your custom theme colors will not be reset.
    </ConfirmDialog>
  ),
  material3Look: (name: string, subject: string) => (
    <ConfirmDialog title={`Set ${name} To Material 3`} cancelLabel="Cancel" confirmLabel="Set to M3">
      Set the {subject} settings to values that match Material 3 default style?
    </ConfirmDialog>
  ),
  premadeDesign: (title: string) => (
    <ConfirmDialog title={`Use "${title}" theme?`} cancelLabel="Cancel" confirmLabel="Use theme">
      Your current configuration will be overwritten, but custom colors will be kept.
    </ConfirmDialog>
  ),
};
