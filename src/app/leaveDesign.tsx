import { when } from 'mobx';
import { useEffect } from 'react';
import type { App } from '../api/App';
import type { Design } from '../model/documents/Design';
import { type Site, siteKey } from '../model/site';
import { Button } from '../toolkit/controls/Button';
import { ProgressCircle } from '../toolkit/controls/ProgressCircle';
import { useViews, type Views } from '../toolkit/navigation/useViews';
import { ConfirmDialog } from '../toolkit/overlays/ConfirmDialog';
import { Dialog } from '../toolkit/overlays/Dialog';

/** Closes with true once all saves have ended. */
function SavingDialog({ design }: { design: Design }) {
  const { close } = useViews();
  useEffect(() => void when(() => !design.isSaving).then(() => close(true)), [design, close]);
  return (
    <Dialog
      title="Your changes are on their way"
      actions={
        <Button kind="text" onPress={() => close()}>
          Stay
        </Button>
      }
    >
      <ProgressCircle label="Saving" />
    </Dialog>
  );
}

/**
 * Waits for saves, which wouldn't reach the site once another design is open. Asks the owner only about changes that
 * this browser can't keep as drafts. Returns false if the owner stays.
 */
export async function leaveDesign({ model }: App, { open }: Views): Promise<boolean> {
  const { design } = model;
  if (design.isSaving && !(await open<boolean>(<SavingDialog design={design} />))) return false;
  design.detectChanges();
  const { lostOnClose } = design;
  if (lostOnClose.length === 0) return true;
  const names = lostOnClose.map(({ name }) => name).join(', ');
  const isSure = await open<boolean>(
    <ConfirmDialog title="Leave without your changes?" confirmLabel="Leave" cancelLabel="Stay">
      These changes aren’t on the site yet, and get lost: {names}.
    </ConfirmDialog>,
  );
  return isSure === true;
}

/** Asks the owner before a logout, which closes a vendor's design. */
export async function confirmLogout(app: App, views: Views, place: string): Promise<boolean> {
  const question = `Are you sure you want to logout from ${place}`;
  const isSure = await views.open<boolean>(<ConfirmDialog title="Logout">{question}</ConfirmDialog>);
  return isSure === true && (!app.model.design.vendor || leaveDesign(app, views));
}

/** Asks the owner first if removing the site would delete unsaved changes. */
export async function confirmRemoval({ model }: App, { open }: Views, site: Site): Promise<boolean> {
  model.design.detectChanges();
  const isDirty = model.design.site === siteKey(site) && model.design.dirtyDocuments.length > 0;
  if (!isDirty && !(await model.draftStore.hasDrafts(siteKey(site)))) return true;
  const question = 'What you have changed there and not published gets lost.';
  return (await open<boolean>(<ConfirmDialog title="Remove this shop?">{question}</ConfirmDialog>)) === true;
}
