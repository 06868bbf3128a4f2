using System.Numerics;
using System.Text;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A text to type into: one line, or several.</summary>
public class TextField : Picture
{
    private const float BlinkTime = 1;

    /// <summary>Farther to the side than any text.</summary>
    private const float Beyond = 5000;

    private string _text = "";
    private int _caret;
    private int _firstLine;
    private bool _isControl;
    private float _blink;

    public TextField(string name = "", Node? parent = null) : base(name, parent)
    {
        Hit = true;
        Clip = true;
        Caption = new Label("Text", this) { Align = TextAlign.Left, IsVerbatim = true };
        Caption.Stretch(new Sides(24, 0, 24, 0));
        HintLabel = new Label("Hint", this) { Align = TextAlign.Left, IsVerbatim = true };
        HintLabel.Stretch(new Sides(24, 0, 24, 0));
    }

    public event Action<string>? Changed;
    public event Action? FocusGained, FocusLost;

    /// <summary>Enter was pressed.</summary>
    public event Action? Submitted;

    public string Text
    {
        get => _text;
        set
        {
            var text = Cut(value ?? "");
            if (text == _text)
                return;
            _text = text;
            _caret = Math.Min(_caret, text.Length);
            Caption.Text = text;
            Guard.Raise(Changed, text);
        }
    }

    /// <summary>Shown while there is no text.</summary>
    public string Hint { get => HintLabel.Text; set => HintLabel.Text = value; }

    /// <summary>Lines break, Enter begins a new one, and Control with Enter submits.</summary>
    public bool HasLines
    {
        get => Caption.Wrap;
        set
        {
            Caption.Wrap = HintLabel.Wrap = value;
            Caption.Align = HintLabel.Align = value ? TextAlign.TopLeft : TextAlign.Left;
            // A long text moves up instead.
            Caption.Shrink &= !value;
        }
    }

    /// <summary>0: any length.</summary>
    public int MaxLength { get; set; }

    public bool HasFocus
    {
        get => Tree?.Focus == this;
        set
        {
            if (Tree is not { } tree || value == HasFocus)
                return;
            var former = tree.Focus;
            tree.Focus = value ? this : null;
            _caret = _text.Length;
            if (former != null)
                Guard.Raise(former.FocusLost);
            if (!value)
                return;
            tree.Animate(this);
            Guard.Raise(FocusGained);
        }
    }

    internal Label Caption { get; }

    private Label HintLabel { get; }

    /// <returns>False for keys that belong to the game even while somebody types.</returns>
    internal bool TakeKey(KeyEvent key)
    {
        if (key.Key == Key.Control)
            _isControl = key.Down;
        if (key.Key == Key.Escape)
            return false;
        if (!key.Down)
            return true;
        _blink = 0;
        switch (key.Key)
        {
            case Key.Backspace when _caret > 0:
                Replace(Before(_caret), _caret, "");
                break;
            case Key.Delete when _caret < _text.Length:
                Replace(_caret, After(_caret), "");
                break;
            case Key.Left:
                _caret = Before(_caret);
                break;
            case Key.Right:
                _caret = After(_caret);
                break;
            case Key.Up or Key.Down when HasLines:
                _caret = Caption.IndexAt(Caption.PlaceOf(_caret) + new Vector2(0, (key.Key == Key.Up ? 1 : -1) * Caption.LineHeight));
                break;
            case Key.Home or Key.End when HasLines:
                _caret = Caption.IndexAt(Caption.PlaceOf(_caret) with { X = key.Key == Key.Home ? -Beyond : Beyond });
                break;
            case Key.Up or Key.Home:
                _caret = 0;
                break;
            case Key.Down or Key.End:
                _caret = _text.Length;
                break;
            case Key.Enter when HasLines && !_isControl:
                Insert("\n");
                break;
            case Key.Enter:
                HasFocus = false;
                Guard.Raise(Submitted);
                break;
            case Key.V when _isControl:
                TakeText(Device.Clipboard);
                break;
            case Key.C when _isControl:
                Device.Clipboard = _text;
                break;
        }
        return true;
    }

    internal void TakeText(string text)
    {
        Insert(new string([.. text.Where(letter => !char.IsControl(letter) || (HasLines && letter == '\n'))]));
    }

    internal override void OnPressed(PointerEvent pointer)
    {
        HasFocus = true;
        if (HasLines)
            _caret = Caption.IndexAt(Caption.FromScreen(pointer.Position));
        base.OnPressed(pointer);
    }

    internal override bool Animate(float seconds)
    {
        _blink = (_blink + seconds) % BlinkTime;
        ShowCaret();
        return HasFocus;
    }

    internal override void Paint(Canvas canvas)
    {
        HintLabel.Active = _text.Length == 0;
        HintLabel.FontSize = Caption.FontSize;
        HintLabel.Color = Caption.Color.Fade(0.5f);
        base.Paint(canvas);
        if (!HasFocus || _blink > BlinkTime / 2)
            return;
        var size = Caption.FontSize;
        var place = Caption.PlaceOf(_caret);
        var (x, y) = (Caption.LocalPosition.X + place.X, HasLines ? Caption.LocalPosition.Y + place.Y : 0);
        canvas.Panel(new Area(x, y - size / 2, 3, size), Tree!.Theme.Panel(Theme.Plain)!, Caption.Color, PictureFill.Whole);
    }

    private void Insert(string typed)
    {
        var room = MaxLength > 0 ? MaxLength - _text.Length : int.MaxValue;
        if (typed.Length > room)
            typed = CutAt(typed, room);
        Replace(_caret, _caret, typed);
    }

    private void Replace(int from, int to, string text)
    {
        if (from == to && text.Length == 0)
            return;
        var caret = from + text.Length;
        Text = _text[..from] + text + _text[to..];
        _caret = Math.Min(caret, _text.Length);
    }

    /// <summary>Keeps the caret in view when the text is longer than the field.</summary>
    private void ShowCaret()
    {
        if (HasLines)
        {
            ShowLine();
            return;
        }
        var room = SizeNow.X - 48;
        var beyond = HasFocus ? MathF.Max(0, Caption.WidthOf(_text[.._caret]) - room) : 0;
        Caption.Offsets = Caption.Offsets with { Left = 24 - beyond };
    }

    /// <summary>Moves by whole lines, so that ruled paper stays where it is.</summary>
    private void ShowLine()
    {
        var shown = Math.Max(1, (int)(SizeNow.Y / Caption.LineHeight));
        _firstLine = Math.Clamp(_firstLine, Math.Max(0, Caption.LineOf(_caret) - shown + 1), Caption.LineOf(_caret));
        Caption.Offsets = Caption.Offsets with { Top = -_firstLine * Caption.LineHeight };
    }

    private string Cut(string text) => MaxLength > 0 && text.Length > MaxLength ? CutAt(text, MaxLength) : text;

    private static string CutAt(string text, int length) =>
        text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];

    private int Before(int index) => index == 0 ? 0 : index > 1 && char.IsLowSurrogate(_text[index - 1]) ? index - 2 : index - 1;

    private int After(int index) => index == _text.Length ? index : index + Rune.GetRuneAt(_text, index).Utf16SequenceLength;
}
