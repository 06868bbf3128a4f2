namespace Diorama.Tools.Figures;

/// <summary>Something that a developer may want to see in a list of what takes memory.</summary>
internal interface ILoaded
{
    LoadedObject Describe();
}
