namespace Ternalis;

/// <summary>What a window shows of an offer.</summary>
/// <param name="End">By this device's clock; null when it has none.</param>
public readonly record struct OfferTerms(ShopMessageConfig Product, DateTime? End, BundleType Bundle);
