/** Kept for old links; it shows nothing. */
export default function VisualFeatherRoute(): null {
  return null;
}
