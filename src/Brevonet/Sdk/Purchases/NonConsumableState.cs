namespace VyrSDK.Iap;

public readonly record struct NonConsumableState(string Gamekey, int state, CommdityChannel channel); // state 1: the player owns it
