/*
 * Ended and Cancelled touches stay listed until the next frame begins.
 */
namespace Diorama.Inputs;

public enum TouchPhase { Began, Moved, Still, Ended, Cancelled }
