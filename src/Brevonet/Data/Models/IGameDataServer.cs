namespace Brevonet;

/// <summary>The server's copy of the progress. The server layer puts itself into <see cref="DataManagerPool.Server"/>.</summary>
public interface IGameDataServer
{
    /// <summary>The local data of this key are newer than the server's now.</summary>
    void RaiseVersion(string dataKey);

    /// <summary>Writes down what <see cref="RaiseVersion"/> has noted. It belongs to the same save as the data.</summary>
    void SaveVersions();

    void Upload(string dataKey, string text);

    /// <summary>The answer comes later, through <see cref="DataManagerPool.ApplyServerData"/>.</summary>
    void Request(string dataKey);
}
