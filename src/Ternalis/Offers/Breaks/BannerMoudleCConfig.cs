namespace Ternalis;

/// <summary>Another set of moments for advertisements.</summary>
public sealed class BannerMoudleCConfig : BannerMoudleAConfig;
