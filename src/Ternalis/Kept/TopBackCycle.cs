/*
 * Holds no code of its own, so it adds no behaviour to its node.
 */
using Diorama.Scenes;

namespace Ternalis;

public sealed class TopBackCycle : Component;
