namespace Brevonet;

/// <summary>Like <see cref="UILangText"/>, for the framework's own texts. Written in layouts as <c>gfkey="…"</c>.</summary>
public sealed class GFUILangText : UILangText
{
    protected override string Find(string key, object?[] args) => BrevonetLang.Get(key);
}
