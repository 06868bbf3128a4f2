namespace Ternalis;

public sealed class BannerMoudleBConfig : BannerMoudleAConfig; // an alternative set of rules
