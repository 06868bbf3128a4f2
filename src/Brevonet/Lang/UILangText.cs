/*
 * Keeps an id with its format arguments and writes the text found for them into the node it is
 * attached to. Show stores both and writes at once if the component is alive; otherwise OnAdded
 * does it through Refresh. Refresh repeats the lookup with the stored arguments, and a subclass
 * can take its texts from elsewhere by overriding Find.
 */
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Translates a text, a button or the hint of an input field by id. Written in layouts as <c>key="…"</c>.</summary>
public class UILangText : Component, IUILang
{
    private string _key = "";
    private object?[] _args = [];

    public string Key
    {
        get => _key;
        set
        {
            // Show is called without arguments here, so those of the previous id are dropped.
            if (value != _key)
                Show(value);
        }
    }

    /// <summary>A text set here stays until the language changes.</summary>
    public string Value
    {
        get => !IsAlive ? "" : Node switch { Label label => label.Text, Button button => button.Text, TextField input => input.Hint, _ => "" };
        set
        {
            if (Node is Label label)
                label.Text = value;
            else if (Node is Button button)
                button.Text = value;
            else if (Node is TextField input)
                input.Hint = value;
        }
    }

    public static UILangText Of(Node node) => node.Get<UILangText>() ?? node.Add(new UILangText());

    public void Show(string key, params object?[] args)
    {
        _key = key;
        _args = args;
        if (IsAlive)
            Value = Find(_key, _args);
    }

    public void Refresh()
    {
        // Without an id, the node keeps the text it has.
        if (_key.Length > 0)
            Value = Find(_key, _args);
    }

    protected override void OnAdded() => Refresh();

    protected virtual string Find(string key, object?[] args)
    {
        var texts = GameFrameEntry.GetModule<LangModule>();
        // A text without arguments isn't formatted, so braces in it stay as they are.
        return args.Length == 0 ? texts.Get(key) : texts.GetFormat(key, args);
    }
}
