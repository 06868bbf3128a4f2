using Diorama.Content;
using VyrSDK;

namespace Brevonet;

/// <summary>Layout paths of windows that replace the framework's own. The file "ResourceCollection" is optional.</summary>
public sealed class ResourceCollection
{
    /// <summary>None turns the replacements off.</summary>
    public DomainGroup domainGroup = DomainGroup.A;

    /// <summary>The window that asks for a rating.</summary>
    public string Evaluate = "";

    /// <summary>The window for deleting an account, in portrait format.</summary>
    public string LoginoutUIV = "";

    /// <inheritdoc cref="LoginoutUIV"/>
    public string LoginoutUIH = "";

    /// <summary>Null if the file is missing.</summary>
    public static ResourceCollection? Load() =>
        Assets.Exists(nameof(ResourceCollection)) && Assets.Now<TextFile>(nameof(ResourceCollection)) is { } file ? RowReader.Read<ResourceCollection>(file.Text.AsMemory()) : null;
}
