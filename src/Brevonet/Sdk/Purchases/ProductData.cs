namespace VyrSDK.Iap;

public sealed record ProductData
{
    public string GameKey = "";
    public string productID = ""; // the store's id
    public string productType = ""; // see IapDefine
    public string GameName = ""; // the game that sells it, if the app has several
}
