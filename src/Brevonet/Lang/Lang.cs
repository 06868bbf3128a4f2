/*
 * Keeps just a text's id and asks LangModule for the translation at each read.
 */
namespace Brevonet;

public sealed class Lang(string key = "")
{
    public string key = key;

    public string Value => Texts.Get(key);

    private static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    public string GetValue(ELangType language) => Texts.Get(key, language);
}
