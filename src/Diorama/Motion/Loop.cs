/*
 * Restart plays each round forwards; Swing plays every second one backwards.
 */
namespace Diorama.Motion;

public enum Loop { Restart, Swing }
