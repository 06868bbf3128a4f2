using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>The UI layers, with their layout, drawing order and input.</summary>
internal sealed class UiTree
{
    private readonly List<UiNode> _animated = []; // in real time, like flings and blinking carets
    private readonly PointerRouter _pointers;
    private readonly KeyRouter _keys;
    private readonly Lazy<Theme> _theme = new(Theme.Load);
    private LayerRoot[]? _layers;
    private DrawOrder? _order;
    private TextReader? _textReader;

    public UiTree()
    {
        _pointers = new PointerRouter(this);
        _keys = new KeyRouter(this);
        var assets = Session.Current.Assets;
        assets.Register([".ttf"], static (bytes, path) => new Face(bytes, path));
        assets.Register([".xml"], (bytes, path) => Template.Read(bytes, path, assets));
        if (Session.Current.Options.Host == HostKind.Desktop)
            Task.Run(() => Prepare(assets)).Watch();
    }

    public bool TakesInput { get; set; } = true;

    public UiNode? Focus { get => _keys.Focus; set => _keys.Focus = value; } // receives the keys, unless a window covers it

    public TextField? Field => _keys.Reached as TextField; // receives what is typed

    public UiNode? Hovered => _pointers.Hovered;

    // The open drop-down list covers its layer until an option is chosen.
    public DropDown? OpenList { get => field is { IsOpen: true } ? field : null; set; }

    public float Brightness { get; set; } = 1.5f; // of Look.Bright; 1 is normal
    public Action<Button>? ButtonClicked { get; set; } // the listeners of Button.AnyClicked, which end with the session

    public Theme Theme => _theme.Value;
    public TextReader TextReader => _textReader ??= new TextReader(Fonts);
    public Rectangles Rectangles { get; } = new();
    public FontSet Fonts { get; } = new();
    public GlyphAtlas Glyphs => Fonts.Atlas;

    public LayerRoot[] Layers => _layers ??= MakeLayers(); // back to front; made on first use, since nodes need a running session

    public DrawOrder Order => _order ??= new DrawOrder(Layers);

    public void Fill()
    {
        foreach (var layer in _layers ?? [])
            layer.Fill();
    }

    public UiNode? At(Vector2 screen, List<UiNode>? all = null)
    {
        if (Session.Current.Gui.Covers(screen))
            return Layers[^1];
        Settle();
        var point = UiRoot.ToWorld(screen);
        return HitTest.Find(Order.Branches, new Vector2(point.X, point.Y), all);
    }

    // Null if the node must not receive input at the moment.
    public UiNode? OpenAt(Vector2 screen) =>
        At(screen) is { } node && (DrawOrder.LayerOf(node) == UiLayer.System || TakesInput && !Session.Current.IsSuspended) ? node : null;

    public void RouteInput() => _pointers.Route();

    public bool IsSecondTap(Vector2 screen) => _pointers.IsSecondTap(screen); // the second half of a double click

    public void EndKeys(UiNode? pressed) => _keys.Rest(pressed);

    public bool TakeKey(KeyEvent key) => _keys.Take(key) || key is { Down: true, Repeat: false } && (CloseList(key.Key) || Press(key.Key));

    public void Animate(UiNode node) // calls its Animate in every frame, until that returns false
    {
        if (!_animated.Contains(node))
            _animated.Add(node);
    }

    public void Update(float realDelta)
    {
        Fonts.Tidy();
        _keys.Update();
        for (var i = _animated.Count - 1; i >= 0; i--)
        {
            var node = _animated[i];
            var seconds = node.Realm == Realm.System ? (float)Session.Current.Time.AlwaysDelta : realDelta;
            if (!node.IsAlive || !node.Animate(seconds))
                _animated.Remove(node);
        }
    }

    public void Settle() => Rectangles.Settle(); // cheap if nothing has changed

    public void Paint(Canvas canvas)
    {
        Settle();
        var painter = new UiPainter(canvas);
        var branches = Order.Branches;
        for (var i = 0; i < branches.Count; i++)
            painter.Paint(branches[i]);
        _keys.Paint(canvas);
    }

    public string? WhyNotTappable(UiNode node) => UiInspector.WhyNotTappable(this, node);

    public string Dump(Node? from) => UiInspector.Dump(this, from);

    public IReadOnlyList<string> Texts() => UiInspector.Texts(this);

    private bool CloseList(Key key)
    {
        if (key != Key.Escape || OpenList is not { } list)
            return false;
        list.Close();
        return true;
    }

    private bool Press(Key key)
    {
        var button = Layers.SelectMany(static layer => layer.All<Button>()).LastOrDefault(button => button.Shortcut == key && _keys.IsReachable(button));
        button?.Click();
        return button is not null;
    }

    // Loads in the background what the first window needs.
    private void Prepare(AssetStore assets)
    {
        if (Session.Current.Options.FirstLayout is { } layout)
            Task.Run(() => assets.Get<Template>(layout)).Watch();
        Theme.ReadFonts(assets);
        TemplateReader.Prepare();
    }

    private LayerRoot[] MakeLayers()
    {
        var layers = Enum.GetValues<UiLayer>().Select(layer => new LayerRoot(layer)).ToArray();
        foreach (var layer in layers)
            Session.Current.Scenes.AddLayer(layer);
        return layers;
    }
}
