import './Divider.css';

export interface DividerProps {
  /** The room that it takes; the line stands in its middle. */
  height?: number;
  /** How far the line keeps from the start. */
  indent?: number;
}

export function Divider({ height = 16, indent = 0 }: DividerProps) {
  return <hr className="divider" style={{ height, marginInlineStart: indent }} />;
}
