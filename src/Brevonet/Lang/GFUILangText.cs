namespace Brevonet;

/// <summary>As <see cref="UILangText"/>, with one of the framework's own texts. Layouts write <c>gfkey="…"</c>.</summary>
public sealed class GFUILangText : UILangText
{
    protected override string Find(string key, object?[] args) => BrevonetLang.Get(key);
}
