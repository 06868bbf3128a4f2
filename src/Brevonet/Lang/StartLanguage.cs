/*
 * Stores the player's language in Prefs and settles which one a session starts with. LangModule
 * calls Choose when the player switches to a language in the library, and Find at the start. Find
 * turns the device's code into a language with Read and tests it with Has.
 */
using Diorama.Storage;

namespace Brevonet;

/// <summary>The initial language: the player's choice, otherwise the device's language if the game has it, otherwise the default.</summary>
public static class StartLanguage
{
    private const string ChoiceKey = "ELangType";
    /// <summary>
    /// Must not be the number of any ELangType, because Find takes every defined number for a
    /// choice.
    /// </summary>
    private const int NoChoice = -1;

    public static void Choose(ELangType language)
    {
        Prefs.Set(ChoiceKey, (int)language);
        Prefs.Save();
    }

    public static ELangType Find(LocalELangLibrary library, ELangType defaultLanguage, int device)
    {
        var chosen = Prefs.Get(ChoiceKey, NoChoice);
        CLog.LangLog($"检查APP 是否主动设置过语言=[{chosen != NoChoice}]");
        // Also if the game no longer has this language.
        if (Enum.IsDefined((ELangType)chosen))
        {
            CLog.LangLog($"APP主动设置的语言:{chosen}");
            return (ELangType)chosen;
        }

        CLog.LangLog($"系统语言：{device}");
        // A code that Read doesn't know, such as 12, leads straight to the default.
        if (Read(device) is not { } language)
        {
            CLog.LangLog($"不属于5大语言，使用默认语言：{defaultLanguage}");
            return defaultLanguage;
        }
        if (library.Has(language))
            return language;

        CLog.LangLog($"本地未配置{language}语言库，准备回退到默认语言库--{defaultLanguage}");
        var nearest = defaultLanguage;
        // With a library of ZH_TW and EN and the default EN, a simplified Chinese device gets
        // ZH_TW. A traditional Chinese device without its language gets the default.
        if (language == ELangType.ZH_CN && library.Has(ELangType.ZH_TW))
        {
            CLog.LangLog("本地配置繁体语言库，简体手机使用繁体语言库");
            nearest = ELangType.ZH_TW;
        }
        CLog.LangLog($"本地版本库没有当前语言[{language}]：回退到默认语言[{nearest}]");
        return nearest;
    }

    /// <summary>
    /// The language's number is the position of its bit: number 3 gives 1 &lt;&lt; 3 = 8, which is
    /// JA.
    /// </summary>
    public static bool Has(this LocalELangLibrary library, ELangType language) => library.HasFlag((LocalELangLibrary)(1 << (int)language));

    public static ELangType? Read(int code) => code switch // the SDK's number for the device's language
    {
        0 => ELangType.EN,
        1 => ELangType.ZH_CN,
        2 => ELangType.ZH_TW,
        3 => ELangType.Fr,
        4 => ELangType.It,
        5 => ELangType.Ge,
        6 or 7 => ELangType.SP,
        8 => ELangType.Nl,
        9 => ELangType.RU,
        10 => ELangType.KO,
        11 => ELangType.JA,
        13 => ELangType.Po,
        14 => ELangType.AR,
        15 => ELangType.Nb,
        16 => ELangType.PL,
        17 => ELangType.Tr,
        19 => ELangType.Ro,
        22 => ELangType.In,
        23 => ELangType.Vi,
        25 => ELangType.Ma,
        26 => ELangType.Th,
        27 => ELangType.Sv,
        28 => ELangType.Fi,
        _ => null,
    };
}
