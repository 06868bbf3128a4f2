/*
 * Pairs a name with its pages, whose array compares by reference.
 */
namespace Diorama.Scenes;

internal sealed record StatePlan(string Name, string[] Pages);
