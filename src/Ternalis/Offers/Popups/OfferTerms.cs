namespace Ternalis;

/// <summary>The contents of an offer's window.</summary>
/// <param name="End">On the device's clock; null: no end.</param>
public readonly record struct OfferTerms(ShopMessageConfig Product, DateTime? End, BundleType Bundle);
