using System.Globalization;
using System.Numerics;
using Diorama.Tools;

namespace Diorama.Hosts;

/// <summary>The environment of the game. Reports events of the window, the pointer and the keys; a test pilot can add more.</summary>
internal abstract class Host : IDisposable
{
    /// <summary>Events that no frame has handled yet, in order.</summary>
    public List<HostEvent> Events { get; } = [];

    public abstract Vector2 WindowSize { get; }
    public abstract float Dpi { get; }
    public abstract bool FullScreen { get; set; }
    public abstract string Clipboard { get; set; }

    public virtual bool KeepsAwake { get; set; }

    public virtual ScreenMode Screen => new((int)WindowSize.X, (int)WindowSize.Y, 60);
    public virtual IReadOnlyList<ScreenMode> ScreenModes => [Screen];

    /// <summary>Whether frames are synchronised with the screen.</summary>
    public virtual bool FollowsScreen => false;

    public virtual bool HasSound => false;

    public abstract string Language { get; }
    public abstract string Region { get; }

    /// <summary>Adds new events to <see cref="Events"/>.</summary>
    public abstract void Listen();

    public abstract void Resize(int width, int height);

    public virtual void ComeForward() { }

    public abstract bool OpenUrl(Uri address);

    public virtual void Present() { }

    /// <summary>Waits until the next frame is due.</summary>
    /// <returns>Seconds since the start of the last frame.</returns>
    public abstract double AwaitFrame(int targetFps);

    /// <summary>Shows a fatal error and returns when the player has confirmed it.</summary>
    public abstract void Fail(string message);

    public virtual void Dispose() { }

    protected static string LanguageOf(CultureInfo culture) => culture.Equals(CultureInfo.InvariantCulture) ? "en" : (culture.IsNeutralCulture ? culture : culture.Parent).Name;

    protected static string RegionOf(CultureInfo culture) =>
        culture.IsNeutralCulture || culture.Equals(CultureInfo.InvariantCulture) ? "US" : new RegionInfo(culture.Name).TwoLetterISORegionName;
}
