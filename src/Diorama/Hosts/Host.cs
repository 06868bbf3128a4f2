using System.Globalization;
using System.Numerics;
using Diorama.Tools;

namespace Diorama.Hosts;

/// <summary>What the game runs in. It tells what has happened to the window, the pointer and the keys; a test pilot may tell more of the same.</summary>
internal abstract class Host : IDisposable
{
    /// <summary>What has happened and was not yet taken up by a frame, in order.</summary>
    public List<HostEvent> Events { get; } = [];

    public abstract Vector2 WindowSize { get; }
    public abstract float Dpi { get; }
    public abstract bool FullScreen { get; set; }
    public abstract string Clipboard { get; set; }

    /// <summary>Keeps the screen from going dark.</summary>
    public virtual bool KeepsAwake { get; set; }

    public virtual ScreenMode Screen => new((int)WindowSize.X, (int)WindowSize.Y, 60);
    public virtual IReadOnlyList<ScreenMode> ScreenModes => [Screen];

    /// <summary>Frames begin with the screen's own.</summary>
    public virtual bool FollowsScreen => false;

    public virtual bool HasSound => false;

    public abstract string Language { get; }
    public abstract string Region { get; }

    /// <summary>Adds to <see cref="Events"/> what has happened since the last call.</summary>
    public abstract void Listen();

    public abstract void Resize(int width, int height);

    /// <summary>Brings the window back to where the player sees it.</summary>
    public virtual void ComeForward() { }

    public abstract bool OpenUrl(Uri address);

    /// <summary>Shows what has been drawn.</summary>
    public virtual void Present() { }

    /// <summary>Pauses until the next frame is due.</summary>
    /// <returns>The seconds since the last one began.</returns>
    public abstract double AwaitFrame(int targetFps);

    /// <summary>Shows why the game cannot go on, and returns when the player has seen it.</summary>
    public abstract void Fail(string message);

    public virtual void Dispose() { }

    protected static string LanguageOf(CultureInfo culture) => culture.Equals(CultureInfo.InvariantCulture) ? "en" : (culture.IsNeutralCulture ? culture : culture.Parent).Name;

    protected static string RegionOf(CultureInfo culture) =>
        culture.IsNeutralCulture || culture.Equals(CultureInfo.InvariantCulture) ? "US" : new RegionInfo(culture.Name).TwoLetterISORegionName;
}
