namespace Diorama;

public enum TimeKind { Game, Real, Always }
