namespace VyrSDK;

public sealed record NotifyParams(string CM_TYPE, string CM_ACTION, string CM_DATAFIELD); // of the notification that started the app
