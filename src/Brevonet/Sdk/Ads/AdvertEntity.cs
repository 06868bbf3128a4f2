using Brevonet;

namespace VyrSDK;

/// <summary>An advertisement to be drawn by lot.</summary>
public sealed class AdvertEntity : RandomObject
{
    public int index { get; set; }
}
