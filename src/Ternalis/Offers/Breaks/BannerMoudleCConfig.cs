namespace Ternalis;

/// <summary>An alternative set of rules for ad breaks.</summary>
public sealed class BannerMoudleCConfig : BannerMoudleAConfig;
