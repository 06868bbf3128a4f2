/*
 * Carries one key change; InputState sets Repeat only together with Down.
 */
namespace Diorama.Inputs;

public readonly record struct KeyEvent(Key Key, bool Down, bool Repeat);
