namespace Brevonet;

/// <summary>A text by its id, in whatever language is asked for.</summary>
public sealed class Lang(string key = "")
{
    public string key = key;

    public string Value => Texts.Get(key);

    private static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    /// <summary>As the table has it.</summary>
    public string GetValue(ELangType language) => Texts.Get(key, language);
}
