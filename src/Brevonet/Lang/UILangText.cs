using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Gives a text, a button or the hint of a field the words of an id, in every language. Layouts write <c>key="…"</c>.</summary>
public class UILangText : Component, IUILang
{
    private string _key = "";
    private object?[] _args = [];

    public string Key
    {
        get => _key;
        set
        {
            if (value != _key)
                Show(value);
        }
    }

    /// <summary>What is shown. Words of one's own stay until the language changes.</summary>
    public string Value
    {
        get => Node switch { Label label => label.Text, Button button => button.Text, TextField input => input.Hint, _ => "" };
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

    /// <param name="args">For the places {0}, {1} … of the text.</param>
    public void Show(string key, params object?[] args)
    {
        _key = key;
        _args = args;
        if (IsAlive)
            Value = Find(_key, _args);
    }

    /// <summary>Without a key the node keeps its own words.</summary>
    public void Refresh()
    {
        if (_key.Length > 0)
            Value = Find(_key, _args);
    }

    protected override void OnAdded() => Refresh();

    protected virtual string Find(string key, object?[] args)
    {
        var texts = GameFrameEntry.GetModule<LangModule>();
        return args.Length == 0 ? texts.Get(key) : texts.GetFormat(key, args);
    }
}
