namespace VyrSDK.Iap;

/// <param name="state">1: the player owns it.</param>
public readonly record struct NonConsumableState(string Gamekey, int state, CommdityChannel channel);
