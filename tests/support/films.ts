import { ClockFilm, type Film, type FilmEvents, type FilmSize, setFilms } from '../../src/engine/film';
import { clock } from '../../src/engine/time/clock';

/** Opens films from a map of addresses to what they are; the game's clock moves them. What is not there fails. */
export function useFilms(films: Record<string, Partial<FilmSize>>) {
  const opened: { address: string; film: Film; events: FilmEvents }[] = [];
  setFilms((address, events) => {
    const film = new ClockFilm(events, { width: 1280, height: 720, duration: 10, ...films[address] });
    if (!films[address]) {
      film.close();
      clock.after(0, events.failed, film);
    }
    opened.push({ address, film, events });
    return film;
  });
  return opened;
}
