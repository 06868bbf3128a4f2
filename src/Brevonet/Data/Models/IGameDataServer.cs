namespace Brevonet;

/// <summary>The server's copy of the progress. The implementation sets itself as <see cref="DataManagerPool.Server"/>.</summary>
public interface IGameDataServer
{
    /// <summary>Marks the local data with this key as newer than the server's.</summary>
    void RaiseVersion(string dataKey);

    /// <summary>Stores the changes of <see cref="RaiseVersion"/>. Part of the same save as the data.</summary>
    void SaveVersions();

    void Upload(string dataKey, string text);

    /// <summary>Requests data, which arrives later through <see cref="DataManagerPool.ApplyServerData"/>.</summary>
    void Request(string dataKey);
}
