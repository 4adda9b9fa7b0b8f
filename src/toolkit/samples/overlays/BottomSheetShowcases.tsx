/*
 * Shows the same sheet content in an ordinary and in a modal bottom panel.
 */
import { BottomPanelSample } from '../../overlays/BottomPanel';
import './BottomSheetShowcases.css';

/**
 * Shared by both samples, so that they differ just in title and in isModal, which the second one
 * sets on its panel.
 */
const SheetContent = ({ title }: { title: string }) => (
  <div className="bottom-sheet-showcase">
    <h3>{title}</h3>
    <p>
      Canvas material is its default background.
      <br />
      Material 2: background color. Material 3: surface color.
    </p>
  </div>
);

export const BottomSheetShowcase = () => (
  <BottomPanelSample>
    <SheetContent title="Material BottomSheet" />
  </BottomPanelSample>
);

export const ModalBottomSheetShowcase = () => (
  <BottomPanelSample isModal>
    <SheetContent title="Material modal BottomSheet" />
  </BottomPanelSample>
);
