using Diorama.Storage;

namespace Brevonet;

/// <summary>The language that the game starts in: what the player chose, else the device's if the game has it, else the default.</summary>
public static class StartLanguage
{
    private const string ChoiceKey = "ELangType";
    private const int NoChoice = -1;

    public static void Choose(ELangType language)
    {
        Prefs.Set(ChoiceKey, (int)language);
        Prefs.Save();
    }

    /// <param name="library">The languages that the game ships. What the player chose needn't be among them.</param>
    /// <param name="device">The device's language, like "en" or "zh-Hant".</param>
    public static ELangType Find(LocalELangLibrary library, ELangType defaultLanguage, string device)
    {
        if (Prefs.Get(ChoiceKey, NoChoice) is var chosen and not NoChoice && Enum.IsDefined((ELangType)chosen))
        {
            CLog.LangLog($"APP主动设置的语言:{(ELangType)chosen}");
            return (ELangType)chosen;
        }

        CLog.LangLog($"系统语言：{device}");
        if (Read(device) is not { } language)
        {
            CLog.LangLog($"不属于5大语言，使用默认语言：{defaultLanguage}");
            return defaultLanguage;
        }
        if (library.Has(language))
            return language;

        var nearest = language == ELangType.ZH_CN && library.Has(ELangType.ZH_TW) ? ELangType.ZH_TW : defaultLanguage;
        CLog.LangLog($"本地版本库没有当前语言[{language}]：回退到默认语言[{nearest}]");
        return nearest;
    }

    public static bool Has(this LocalELangLibrary library, ELangType language) => library.HasFlag((LocalELangLibrary)(1 << (int)language));

    private static ELangType? Read(string tag) => tag.Split('-', '_') switch
    {
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => ELangType.ZH_TW,
        ["zh", ..] => ELangType.ZH_CN,
        ["en", ..] => ELangType.EN,
        ["ja", ..] => ELangType.JA,
        ["ko", ..] => ELangType.KO,
        ["ru", ..] => ELangType.RU,
        ["es", ..] => ELangType.SP,
        ["fr", ..] => ELangType.Fr,
        ["pt", ..] => ELangType.Po,
        ["de", ..] => ELangType.Ge,
        ["ar", ..] => ELangType.AR,
        ["it", ..] => ELangType.It,
        ["ms", ..] => ELangType.Ma,
        ["vi", ..] => ELangType.Vi,
        ["id", ..] => ELangType.In,
        ["th", ..] => ELangType.Th,
        ["pl", ..] => ELangType.PL,
        ["tr", ..] => ELangType.Tr,
        ["sv", ..] => ELangType.Sv,
        ["ro", ..] => ELangType.Ro,
        ["nl", ..] => ELangType.Nl,
        ["nb" or "nn" or "no", ..] => ELangType.Nb,
        ["fi", ..] => ELangType.Fi,
        _ => null,
    };
}
