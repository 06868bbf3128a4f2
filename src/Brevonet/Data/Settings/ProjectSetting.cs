/*
 * Keeps two raw language numbers and turns them into enum values once VerifyLangValue accepts
 * both; a failed check leaves both properties as they were.
 */
namespace Brevonet;

/// <summary>The languages of this build, from "ProjectSetting.json". Valid after <see cref="VerifyLangValue"/>.</summary>
public sealed class ProjectSetting
{
    public int langLibrary;
    public int defaultLang;

    public ELangType DefaultLang { get; private set; }
    public LocalELangLibrary LangLibrary { get; private set; }

    public bool VerifyLangValue()
    {
        if (defaultLang is < (int)ELangType.ZH_CN or > (int)ELangType.In)
        {
            CLog.Log("DefaultLang格式错误");
            return false;
        }
        // Adding 1 as uint wraps -1 to 0, which passes, while -2 becomes 4294967295 and fails.
        // Positive values pass from 1 to 32766.
        if (langLibrary == 0 || (uint)langLibrary + 1 >= 32768) // -1 stands for all languages
        {
            CLog.Log($"LangLibrary格式错误{langLibrary}");
            return false;
        }

        DefaultLang = (ELangType)defaultLang;
        LangLibrary = (LocalELangLibrary)langLibrary;
        return true;
    }
}
