using Diorama.Content;
using VyrSDK;

namespace Brevonet;

/// <summary>Layout paths of windows that replace the framework's own. The file "ResourceCollection" is optional.</summary>
public sealed class ResourceCollection
{
    public DomainGroup domainGroup = DomainGroup.A; // None turns the replacements off
    public string Evaluate = ""; // asks for a rating
    public string LoginoutUIV = ""; // deletes an account, in portrait format
    public string LoginoutUIH = ""; // deletes an account, in landscape format

    public static ResourceCollection? Load() =>
        Assets.Exists(nameof(ResourceCollection)) && Assets.Now<TextFile>(nameof(ResourceCollection)) is { } file ? RowReader.Read<ResourceCollection>(file.Text.AsMemory()) : null;
}
