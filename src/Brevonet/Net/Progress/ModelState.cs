namespace Brevonet;

/// <summary>
/// What has happened to a model's data since this device and the server last had the same. <see cref="VersionTable"/> determines it;
/// <see cref="ProgressSync"/> decides by it what is transferred and which copy is kept.
/// Automatic changes don't count, see <see cref="DataManagerPool.ChangeByRoutine"/>.
/// </summary>
internal readonly record struct ModelState(bool IsChangedHere, bool IsChangedThere);
