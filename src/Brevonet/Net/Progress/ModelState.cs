namespace Brevonet;

/// <summary>What has happened to a model's data since this device and the server last had the same. Automatic changes don't count.</summary>
internal readonly record struct ModelState(bool IsChangedHere, bool IsChangedThere);
