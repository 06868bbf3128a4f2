namespace Ternalis;

/// <summary>What a row of <see cref="IapConfig"/> may say about a product.</summary>
public static class IapConst
{
    public enum IapProductType
    {
        /// <summary>Is bought once and stays.</summary>
        None,

        /// <summary>Can be bought again and again.</summary>
        comsumer,

        /// <summary>A subscription.</summary>
        nonComsumer,
    }

    public enum IapProductParam
    {
        None,
        removeAD,
    }
}
