namespace Ternalis;

public sealed class BannerMoudleCConfig : BannerMoudleAConfig; // an alternative set of rules
