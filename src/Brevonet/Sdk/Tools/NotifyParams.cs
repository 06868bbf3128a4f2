namespace VyrSDK;

/// <summary>Tells which notification started the app.</summary>
public sealed record NotifyParams(string CM_TYPE, string CM_ACTION, string CM_DATAFIELD);
