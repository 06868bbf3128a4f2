namespace Diorama;

// Real time ignores Clock.Scale, but stops while the game is suspended. Always doesn't stop.
public enum TimeKind { Game, Real, Always }
