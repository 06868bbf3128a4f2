/*
 * Pairs a name with a node; ModelOutlet needs the names within its list to be unique.
 */
using Diorama.Scenes;

namespace Brevonet;

public sealed record ModelOutletInfo(string NodeName, Node transform);
