using System.Numerics;
using System.Runtime.CompilerServices;

namespace Diorama.Tools.Gui;

/// <summary>Runs the debug windows in each frame. ImGui is loaded when the first listener is added.</summary>
internal sealed class GuiPass(Session session) : IDisposable
{
    private readonly List<Said> _said = [];
    private GuiLibrary? _library;
    private bool _isBroken;

    public event Action? Draw;

    public float Scale { get; set; } = 1;
    public GuiLayout Layout => Library.Layout;
    public GuiWindows Windows => Library.Windows;
    public GuiWidgets Widgets => Library.Widgets;

    public GuiLibrary? Drawn => Draw == null ? null : _library; // null without listeners

    private GuiLibrary Library => _library is { IsDrawing: true } library ? library : throw new InvalidOperationException("This belongs into DebugGui.Draw.");

    public void Run()
    {
        if (Draw == null || _isBroken)
            return;
        try
        {
            Begin();
        }
        catch (Exception error) when ((error as TypeInitializationException)?.InnerException is DllNotFoundException || error is DllNotFoundException or BadImageFormatException or EntryPointNotFoundException)
        {
            _isBroken = true;
            Log.Warn($"There are no debug windows: {error.Message}");
            return;
        }
        foreach (var listener in Delegate.EnumerateInvocationList(Draw))
        {
            Guard.Run(listener);
            _library!.Windows.Close();
        }
        _library!.End();
    }

    public bool Covers(Vector2 screen) => Draw != null && _library?.Windows.Cover(ToGui(screen)) == true;

    public bool TakeKey(Inputs.KeyEvent key) => Drawn != null && GuiLibrary.TakeKey(key); // true if a text field uses the key

    public bool TakeText(string text) => Drawn != null && GuiLibrary.TakeText(text);

    // For tests. The middle is in the same units as a window's place.
    public void Say(string text, Vector2 middle, bool isSeen) => _said.Add(new Said(text, middle, isSeen));

    public IReadOnlyList<string> Texts() => [.. _said.Select(static said => said.Text)];

    public Vector2? Find(string text)
    {
        foreach (var said in _said)
            if (said.IsSeen && said.Text == text)
                return new Vector2(said.Middle.X * Scale, session.Window.Frame.Height - said.Middle.Y * Scale);
        return null;
    }

    public Vector2 ToGui(Vector2 screen) => new Vector2(screen.X, session.Window.Frame.Height - screen.Y) / Scale;

    public void Dispose() => _library?.Dispose();

    // Only this method may mention ImGui's types. Otherwise the library would be loaded without need.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Begin()
    {
        _said.Clear();
        _library ??= new GuiLibrary(session);
        _library.Begin();
    }

    private readonly record struct Said(string Text, Vector2 Middle, bool IsSeen);
}
