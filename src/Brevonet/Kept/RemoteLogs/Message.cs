using Diorama;

namespace Brevonet.RemoteLogs;

/// <summary>A batch of log lines in the format of the log server.</summary>
public sealed class Message : IDisposable
{
    public string uuid = $"{Guid.NewGuid():N}{TimeHelper.ToTimestampLong(Clock.Wall.LocalDateTime)}";
    public List<Data> data = [];

    public void Dispose()
    {
        uuid = "";
        data.Clear();
    }

    public sealed class Data
    {
        public string time = "";
        public string appver = "";
        public string pkg = "";
        public string dev_id = "";
        public string message = "";
    }
}
