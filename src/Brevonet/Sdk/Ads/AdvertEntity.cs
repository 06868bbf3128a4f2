using Brevonet;

namespace VyrSDK;

/// <summary>An advertisement that is selected at random.</summary>
public sealed class AdvertEntity : RandomObject
{
    public int index { get; set; }
}
