using System.Globalization;
using System.Numerics;
using Diorama.Tools;

namespace Diorama.Hosts;

/// <summary>The environment of the game. Reports events of the window, the pointer and the keys; a test pilot can add more.</summary>
internal abstract class Host : IDisposable
{
    public List<HostEvent> Events { get; } = []; // not yet handled by a frame

    public abstract Vector2 WindowSize { get; }
    public abstract float Dpi { get; }
    public abstract bool FullScreen { get; set; }
    public abstract string Clipboard { get; set; }

    public virtual bool KeepsAwake { get; set; }

    public virtual ScreenMode Screen => new((int)WindowSize.X, (int)WindowSize.Y, 60);
    public virtual IReadOnlyList<ScreenMode> ScreenModes => [Screen];

    public virtual bool FollowsScreen => false; // frames are synchronised with the screen

    public virtual bool HasSound => false;

    public abstract string Language { get; }
    public abstract string Region { get; }

    public abstract void Listen(); // adds to Events

    public abstract void Resize(int width, int height);

    public virtual void ComeForward() { }

    public abstract bool OpenUrl(Uri address);

    public virtual void Present() { }

    public abstract double AwaitFrame(int targetFps); // returns the seconds since the start of the last frame

    public abstract void Fail(string message); // returns when the player has confirmed the message

    public virtual void Dispose() { }

    protected static string LanguageOf(CultureInfo culture) => culture.Equals(CultureInfo.InvariantCulture) ? "en" : (culture.IsNeutralCulture ? culture : culture.Parent).Name;

    protected static string RegionOf(CultureInfo culture) =>
        culture.IsNeutralCulture || culture.Equals(CultureInfo.InvariantCulture) ? "US" : new RegionInfo(culture.Name).TwoLetterISORegionName;
}
