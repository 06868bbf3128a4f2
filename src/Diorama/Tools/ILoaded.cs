namespace Diorama.Tools;

/// <summary>An object that appears in the developers' list of memory use.</summary>
internal interface ILoaded
{
    LoadedObject Describe();
}
