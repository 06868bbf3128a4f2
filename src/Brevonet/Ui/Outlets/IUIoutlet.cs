/*
 * Offers a node with its named references; UIOutlet implements it and OutletObjects reads it.
 */
using Diorama.Scenes;

namespace Brevonet;

public interface IUIoutlet
{
    Node MsceneObject { get; }

    IReadOnlyList<OutletInfo> OutletInfos { get; }
}
