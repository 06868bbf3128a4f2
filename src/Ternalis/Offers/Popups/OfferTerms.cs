namespace Ternalis;

public readonly record struct OfferTerms(ShopMessageConfig Product, DateTime? End, BundleType Bundle); // End is on the device's clock; null: no end
