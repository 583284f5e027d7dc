import type { Simulation } from './simulation';

const framesPerSecond = 60;

/**
 * Animates an element by a simulation, until that comes to rest. The browser gets all frames beforehand, so a busy page
 * can't hold up the movement.
 */
export function playSimulation(
  element: HTMLElement,
  simulation: Simulation,
  look: (x: number) => Keyframe,
  delay = 0,
): Animation {
  const frames: Keyframe[] = [];
  let time = 0;
  for (; !simulation.isDone(time); time += 1 / framesPerSecond) frames.push(look(simulation.x(time)));
  frames.push(look(simulation.end ?? simulation.x(time)));
  return element.animate(frames, { duration: time * 1000, delay, fill: 'backwards' });
}
