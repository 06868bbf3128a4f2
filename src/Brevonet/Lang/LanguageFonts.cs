/*
 * Decides in which order fonts are tried for a language. LangModule calls Use whenever it applies
 * one; FaceOf picks the leading font and the others follow in the order of All.
 */
using Diorama.Ui;

namespace Brevonet;

internal static class LanguageFonts
{
    private const string Round = "fonts/fredoka-700.ttf";
    private const string Wide = "fonts/nunito-900.ttf";
    private const string Chinese = "fonts/noto-sans-sc-900.ttf";
    private const string Japanese = "fonts/noto-sans-jp-900.ttf";
    private const string Korean = "fonts/noto-sans-kr-900.ttf";

    private static readonly string[] All = [Round, Wide, Chinese, Japanese, Korean];

    public static void Use(ELangType language)
    {
        // For JA the order becomes Japanese, Round, Wide, Chinese, Korean.
        var face = FaceOf(language);
        // The other fonts are for letters that this one lacks, for instance in the names of languages.
        Fonts.Use([face, .. All.Where(other => other != face)]);
    }

    /// <summary>
    /// Languages not named here, such as RU and Vi, get Wide.
    /// </summary>
    private static string FaceOf(ELangType language) => language switch
    {
        ELangType.EN or ELangType.Ge or ELangType.Fr or ELangType.SP or ELangType.It or ELangType.Po => Round,
        ELangType.ZH_CN or ELangType.ZH_TW => Chinese,
        ELangType.JA => Japanese,
        ELangType.KO => Korean,
        _ => Wide,
    };
}
