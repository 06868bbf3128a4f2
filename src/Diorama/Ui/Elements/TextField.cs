/*
 * Edits a text by keys, typed characters and the clipboard, and shows it in a child label. Edits
 * go through Insert or Replace to the Text setter, which limits the length, updates the label and
 * raises Changed. The caret is an index into the text, and the marking covers either the whole
 * text or nothing. While the field has the focus, Animate runs the blinking and scrolls the label
 * to the caret; Paint then draws marking or caret at the places the label reports.
 */
using System.Numerics;
using System.Text;
using Diorama.Drawing;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

public class TextField : Picture
{
    private const float BlinkTime = 1;

    // Farther to the side than any text.
    private const float Beyond = 5000;

    private string _text = "";
    /// <summary>
    /// In UTF-16 units, from 0 to the length of the text. It must stay in this range, since the
    /// text is sliced with it.
    /// </summary>
    private int _caret;
    private int _firstLine;
    private bool _isMarked;
    private float _blink;

    public TextField(string name = "", Node? parent = null) : base(name, parent)
    {
        Hit = TakesFocus = true;
        Clip = true;
        Caption = new Label("Text", this) { Align = TextAlign.Left, IsVerbatim = true, KeepsSpaces = true };
        Caption.Stretch(new Sides(24, 0, 24, 0));
        HintLabel = new Label("Hint", this) { Align = TextAlign.Left, IsVerbatim = true };
        HintLabel.Stretch(new Sides(24, 0, 24, 0));
    }

    public event Action<string>? Changed;

    public event Action? Submitted; // by Enter

    public string Text
    {
        get => _text;
        set
        {
            var text = Cut(value ?? "");
            // Compared after cutting, so typing into a full field raises nothing.
            if (text == _text)
                return;
            _text = text;
            // The caret is brought into range before Changed is raised, since a handler may read
            // or set the text again.
            PutCaret(Math.Min(_caret, text.Length));
            Caption.Text = text;
            Guard.Raise(Changed, text);
        }
    }

    public string Hint { get => HintLabel.Text; set => HintLabel.Text = value; } // shown while the text is empty

    public bool HidesHint { get; set; } // as soon as the field has the focus, not only with the first letter

    public bool HasLines // long lines wrap, Enter starts a new one, and Control+Enter submits
    {
        // The label's Wrap is the only place where this is stored.
        get => Caption.Wrap;
        set
        {
            Caption.Wrap = HintLabel.Wrap = value;
            Caption.Align = HintLabel.Align = value ? TextAlign.TopLeft : TextAlign.Left;
            // A long text scrolls instead.
            Caption.Shrink &= !value;
        }
    }

    public int MaxLength { get; set; } // 0: unlimited

    internal Label Caption { get; }

    private Label HintLabel { get; }

    /// <summary>
    /// Starts the animation when the focus is lost, too: its one last step scrolls a one-line text
    /// back to its beginning.
    /// </summary>
    internal override void OnFocusChanged(bool on)
    {
        PutCaret(_text.Length);
        Tree?.Animate(this);
        base.OnFocusChanged(on);
    }

    internal bool TakeKey(KeyEvent key) // false for keys that belong to the game even while the player types
    {
        if (key.Key is Key.Escape or Key.Alt || key.Key == Key.Enter && IsPressed(Key.Alt))
            return false;
        // Releases are taken as well, so the game doesn't hear the end of a key press that went
        // into the text.
        if (!key.Down)
            return true;
        // Restarts the blinking, so the caret stays visible during typing.
        _blink = 0;
        // On some keyboards, right Alt counts as Control and Alt, and types a character.
        var isCommand = IsPressed(Key.Control) && !IsPressed(Key.Alt);
        switch (key.Key)
        {
            case Key.A when isCommand:
                _isMarked = _text.Length > 0;
                break;
            case Key.V when isCommand:
                TakeText(Device.Clipboard);
                break;
            // Takes the whole text, even if it isn't marked. With an empty text, the clipboard
            // keeps what it has.
            case Key.C or Key.X when isCommand && _text.Length > 0:
                Device.Clipboard = _text;
                if (key.Key == Key.X)
                    Text = "";
                break;
            case Key.Backspace or Key.Delete when _isMarked:
                Text = "";
                break;
            case Key.Enter when HasLines && !isCommand:
                Insert("\n");
                break;
            // Reached in one-line fields, or with Control. The focus is given up first, so a
            // handler of Submitted can set it anew.
            case Key.Enter:
                HasFocus = false;
                Guard.Raise(Submitted);
                break;
            default:
                Edit(key.Key);
                break;
        }
        return true;
    }

    internal void TakeText(string text)
    {
        // Pasted "a\r\nb" becomes "a\nb" in a field with lines, and "ab" in one without.
        Insert(new string([.. text.Where(letter => !char.IsControl(letter) || (HasLines && letter == '\n'))]));
    }

    internal override void OnPressed(PointerEvent pointer)
    {
        HasFocus = true;
        // Set after the focus, because gaining it puts the caret at the end. In a one-line field,
        // a tap only clears the marking.
        PutCaret(HasLines ? Caption.IndexAt(Caption.FromScreen(pointer.Position)) : _caret);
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
        HintLabel.Active = _text.Length == 0 && !(HidesHint && HasFocus);
        HintLabel.FontSize = Caption.FontSize;
        HintLabel.Color = Caption.Color.Fade(0.5f);
        base.Paint(canvas);
        if (_isMarked)
            PaintMarking(canvas);
        if (!HasFocus || _isMarked || _blink > BlinkTime / 2)
            return;
        var size = Caption.FontSize;
        var place = Caption.PlaceOf(_caret);
        var (x, y) = (Caption.LocalPosition.X + place.X, HasLines ? Caption.LocalPosition.Y + place.Y : RectNow.Center.Y);
        canvas.Panel(new Area(x, y - size / 2, 3, size), Tree!.Theme.Panel(Theme.Plain)!, Caption.Color, PictureFill.Whole);
    }

    private static bool IsPressed(Key key) => Session.Current.Input.IsPressed(key);

    private void Edit(Key key)
    {
        switch (key)
        {
            case Key.Backspace when _caret > 0:
                Replace(Before(_caret), _caret, "");
                break;
            case Key.Delete when _caret < _text.Length:
                Replace(_caret, After(_caret), "");
                break;
            // With a marking, these keys go to its start or end instead of moving by one step, so
            // these cases must come before the plain ones.
            case Key.Left or Key.Up or Key.Home when _isMarked:
                PutCaret(0);
                break;
            case Key.Right or Key.Down or Key.End when _isMarked:
                PutCaret(_text.Length);
                break;
            case Key.Left:
                _caret = Before(_caret);
                break;
            case Key.Right:
                _caret = After(_caret);
                break;
            case Key.Up or Key.Down when HasLines:
                // Looks up the index one line height above or below the caret's place; Y points
                // upwards.
                _caret = Caption.IndexAt(Caption.PlaceOf(_caret) + new Vector2(0, (key == Key.Up ? 1 : -1) * Caption.LineHeight));
                break;
            case Key.Home or Key.End when HasLines:
                _caret = Caption.IndexAt(Caption.PlaceOf(_caret) with { X = key == Key.Home ? -Beyond : Beyond });
                break;
            case Key.Up or Key.Home:
                _caret = 0;
                break;
            case Key.Down or Key.End:
                _caret = _text.Length;
                break;
        }
    }

    // Moves the caret and clears the selection.
    private void PutCaret(int index)
    {
        _caret = index;
        _isMarked = false;
    }

    // Highlights the selected part of each line.
    private void PaintMarking(Canvas canvas)
    {
        var height = HasLines ? Caption.LineHeight : Caption.FontSize * 1.2f;
        for (var from = 0; from < _text.Length;)
        {
            var (line, to) = (Caption.LineOf(from), from + 1);
            while (to < _text.Length && Caption.LineOf(to) == line)
                to++;
            // If the next index is already on another line, its place can't end this strip, so the
            // line's last character does. For "ab\ncd", the strips run from 0 to 2 and from 3 to
            // 5.
            var (start, end) = (Caption.PlaceOf(from), Caption.PlaceOf(Caption.LineOf(to) == line ? to : to - 1));
            var y = HasLines ? Caption.LocalPosition.Y + start.Y : RectNow.Center.Y;
            canvas.Panel(new Area(Caption.LocalPosition.X + start.X, y - height / 2, end.X - start.X, height), Tree!.Theme.Panel(Theme.Plain)!, Caption.Color.Fade(0.3f), PictureFill.Whole);
            from = to;
        }
    }

    private void Insert(string typed)
    {
        var from = _isMarked ? 0 : _caret;
        var to = _isMarked ? _text.Length : _caret;
        // Marked text counts as free, since it is replaced. With MaxLength 10 and 8 letters, there
        // is room for 2, or for 10 if they are marked.
        var room = MaxLength > 0 ? Math.Max(0, MaxLength - _text.Length + to - from) : int.MaxValue;
        if (typed.Length > room)
            typed = CutAt(typed, room);
        // If the character can't be typed, the selected text stays.
        if (typed.Length > 0)
            Replace(from, to, typed);
    }

    private void Replace(int from, int to, string text)
    {
        if (from == to && text.Length == 0)
            return;
        var caret = from + text.Length;
        Text = _text[..from] + text + _text[to..];
        // The setter has only clamped the old caret. The limit is needed again, since a handler of
        // Changed may have shortened the text.
        _caret = Math.Min(caret, _text.Length);
    }

    // Scrolls a long text so that the caret is visible.
    private void ShowCaret()
    {
        if (HasLines)
        {
            ShowLine();
            return;
        }
        // Without the margins of 24 on both sides. In a field 300 wide, a caret 272 into the text
        // is 20 beyond the room of 252, so the left offset becomes 4.
        var room = SizeNow.X - 48;
        var beyond = HasFocus ? MathF.Max(0, Caption.WidthOf(_text[.._caret]) - room) : 0;
        Caption.Offsets = Caption.Offsets with { Left = 24 - beyond };
    }

    // Scrolls by whole lines, so that lines drawn on the paper stay aligned.
    private void ShowLine()
    {
        var shown = Math.Max(1, (int)(SizeNow.Y / Caption.LineHeight));
        _firstLine = Math.Clamp(_firstLine, Math.Max(0, Caption.LineOf(_caret) - shown + 1), Caption.LineOf(_caret));
        Caption.Offsets = Caption.Offsets with { Top = -_firstLine * Caption.LineHeight };
    }

    private string Cut(string text) => MaxLength > 0 && text.Length > MaxLength ? CutAt(text, MaxLength) : text;

    /// <summary>
    /// Never splits a surrogate pair: if the cut would fall inside one, the result is one unit
    /// shorter.
    /// </summary>
    private static string CutAt(string text, int length) =>
        text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];

    /// <summary>
    /// Steps over a surrogate pair as a whole, as After does, so the caret can't stop inside a
    /// character and Backspace can't leave half of one.
    /// </summary>
    private int Before(int index) => index == 0 ? 0 : index > 1 && char.IsLowSurrogate(_text[index - 1]) ? index - 2 : index - 1;

    private int After(int index) => index == _text.Length ? index : index + Rune.GetRuneAt(_text, index).Utf16SequenceLength;
}
