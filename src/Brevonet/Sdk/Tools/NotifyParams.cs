namespace VyrSDK;

/// <summary>The notification that started the app.</summary>
public sealed record NotifyParams(string CM_TYPE, string CM_ACTION, string CM_DATAFIELD);
