using Diorama.Content;
using VyrSDK;

namespace Brevonet;

/// <summary>Windows that a build brings in place of the framework's own, as paths of their layouts. The file "ResourceCollection" is optional.</summary>
public sealed class ResourceCollection
{
    /// <summary>None: they are not to be used.</summary>
    public DomainGroup domainGroup = DomainGroup.A;

    /// <summary>Asks for a rating.</summary>
    public string Evaluate = "";

    /// <summary>Deletes an account, on a screen higher than wide.</summary>
    public string LoginoutUIV = "";

    /// <inheritdoc cref="LoginoutUIV"/>
    public string LoginoutUIH = "";

    /// <summary>Null when there is no such file.</summary>
    public static ResourceCollection? Load() =>
        Assets.Exists(nameof(ResourceCollection)) && Assets.Now<TextFile>(nameof(ResourceCollection)) is { } file ? RowReader.Read<ResourceCollection>(file.Text.AsMemory()) : null;
}
