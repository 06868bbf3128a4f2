namespace VyrSDK;

public sealed record ChannelInfo(string chnlAzb, string chnlAb, string chnlFlag, string chnlCountry);
