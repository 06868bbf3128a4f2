using Brevonet;

namespace VyrSDK;

public sealed class AdvertEntity : RandomObject
{
    public int index { get; set; }
}
