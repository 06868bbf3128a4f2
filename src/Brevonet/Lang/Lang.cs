namespace Brevonet;

/// <summary>A text id that can be read in any language.</summary>
public sealed class Lang(string key = "")
{
    public string key = key;

    public string Value => Texts.Get(key);

    private static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    /// <summary>The text exactly as in the table.</summary>
    public string GetValue(ELangType language) => Texts.Get(key, language);
}
