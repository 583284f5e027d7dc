/** For the `ref` of a question: one that is too high for its card is drawn smaller, since there is no time to scroll. */
export function fitCard(question: HTMLElement | null) {
  if (!question) return;
  let scale = 1;
  const fit = () => {
    const room = (question.parentElement?.clientHeight ?? 0) - question.offsetTop;
    const height = question.offsetHeight * scale;
    if (room <= 0 || height < room + 1) return;
    // Smaller words also need fewer lines, and those are known a frame later.
    scale *= Math.min(0.97, Math.sqrt(room / height));
    question.style.setProperty('--fit', String(scale));
    frame = requestAnimationFrame(fit);
  };
  let frame = requestAnimationFrame(fit);
  return () => cancelAnimationFrame(frame);
}
