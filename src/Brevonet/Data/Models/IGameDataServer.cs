namespace Brevonet;

/// <summary>The server's copy of the progress. The implementation sets itself as <see cref="DataManagerPool.Server"/>.</summary>
public interface IGameDataServer
{
    void RaiseVersion(string dataKey); // the local data is newer than the server's
    void SaveVersions(); // part of the same save as the data
    void Upload(string dataKey, string text);
    void Request(string dataKey); // DataManagerPool.ApplyServerData receives the answer
}
