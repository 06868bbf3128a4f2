using Diorama;
using Diorama.Tools;

namespace Workshop;

/// <summary>A session with a window, for taking pictures. It begins without any files of a player, and deletes its own at the end.</summary>
internal sealed class DrawnSession : IDisposable
{
    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory("workshop-");
    private readonly IDisposable _session;

    public DrawnSession((int Width, int Height) size, Action boot)
    {
        _session = App.Start(new AppOptions { Name = "Ternalis", DataFolder = _data.FullName, Seed = 1 }, boot);
        Log.ShowInfo = false;
        Pilot.Resize(size.Width, size.Height);
    }

    public void Dispose()
    {
        _session.Dispose();
        _data.Delete(recursive: true);
    }
}
