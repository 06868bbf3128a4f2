/*
 * Translates ids into texts and pictures and keeps the session's language. The choice lives in the
 * static, per-session Now, so the static members work without the module. SetLocalLangLibrary
 * selects the initial language, and Get, GetFormat and GetImageData then read the tables. A text
 * asked for before its table is there comes back as its id, and Update refreshes the UI once the
 * table has arrived. Setting LangType applies the language through Use, which also sets the number
 * format and the fonts, and then refreshes the UI.
 */
using System.Globalization;
using Diorama;
using VyrSDK;

namespace Brevonet;

public sealed class LangModule : GameFrameModule
{
    private const int NoTexts = 1003;
    private const int NoText = 1004;
    private const int SimplifiedChinese = 1;

    private static readonly PerSession<Choice> Now = new(() => new Choice());
    /// <summary>
    /// Set by Shutdown and read by Get while the module isn't initialised; null until a first
    /// module has been shut down.
    /// </summary>
    private static readonly PerSession<LazyTable<string, LangData>?> LastTexts = new(() => null);
    private static readonly string[] NoPicture = ["", ""];

    private readonly LazyTable<string, LangData> _texts = new("LanguageConfig", "Lang:设置多语言数据", "语言表", row => row.id, tag: LogTAG.Lang);
    private readonly LazyTable<string, ImageData> _pictures = new("MLanguageImageConfig", "Lang:设置多语言数据图片", "多语言图片表", row => row.id, tag: LogTAG.Lang);

    /// <summary>
    /// Set when Get had to return an id because the table wasn't there yet.
    /// </summary>
    private bool _isAwaited;

    public static ELangType LangTypeStatic => Now.Value.Language;

    public static ELangType DefaultLangType => GlobalData.appDefaultLangType; // if the game doesn't have the device's language

    public static LocalELangLibrary LangLibraryStatic => GlobalData.localELangLibrary;

    public static bool IsChinaPhone => Now.Value.IsChinese; // a Chinese device with simplified Chinese, where other rules apply

    public override int Priority => ModulePriority.LangModule;

    public ELangType LangType
    {
        get => LangTypeStatic;
        set
        {
            if (value == LangTypeStatic)
                return;
            if (GlobalData.localELangLibrary.Has(value))
            {
                // Saved only for a language in the library, so falling back to the default below
                // doesn't overwrite an earlier choice.
                StartLanguage.Choose(value);
                CLog.LangLog($"主动设置语言={value}");
            }
            else
            {
                // The player's own choice stays for the next start.
                CLog.LangLog("当前选择的语言，本地没有相应的语言库，即将使用默认语言");
                value = GlobalData.appDefaultLangType;
            }
            Use(value);
            // Comes after Use, because texts that are looked up during the refresh read the
            // language set there.
            GameFrameEntry.GetModule<UIModule>().RefreshLang();
        }
    }

    public override void Init() => ReportInitialized();

    public override void Shutdown()
    {
        LastTexts.Value = _texts;
        base.Shutdown();
    }

    // Updates texts that were shown before the table was loaded.
    public override void Update(float elapsed, float realElapsed)
    {
        if (!_isAwaited || !_texts.IsThere)
            return;
        // Cleared before the refresh, so that one wait leads to one refresh and not to one per
        // frame.
        _isAwaited = false;
        GameFrameEntry.GetModule<UIModule>().RefreshLang();
    }

    /// <summary>Selects the initial language. Call it when all modules are initialised.</summary>
    public void SetLocalLangLibrary(LocalELangLibrary library, ELangType defaultLanguage)
    {
        // Has to come first: CheckIsChinaPhone compares the language that is set here.
        GetAPPLangType(library, defaultLanguage);
        CheckIsChinaPhone();
    }

    /// <summary>Determines the initial language and applies it.</summary>
    public static ELangType GetAPPLangType(LocalELangLibrary library, ELangType defaultLanguage)
    {
        // Valid values in the project's settings replace both arguments.
        if (AppSetting.PSetting is { } setting && setting.VerifyLangValue())
        {
            (library, defaultLanguage) = (setting.LangLibrary, setting.DefaultLang);
            CLog.LangLog($"使用工程配置文件里面填写的语言设置：DefaultLang=[{defaultLanguage}] LangLibrary=[{library}]");
        }
        // Both globals are set before the language is applied, since Get falls back to this
        // default and the LangType setter tests this library.
        GlobalData.localELangLibrary = library;
        GlobalData.appDefaultLangType = defaultLanguage;
        Use(StartLanguage.Find(library, defaultLanguage, AppInfoManager.Instance.GetLocaleLanguageCode()));
        CLog.LangLog($"APP语言环境为:{LangTypeStatic}");
        return LangTypeStatic;
    }

    public static bool CheckIsChinaPhone()
    {
        var (isRegion, isLanguage) = (AppInfoManager.Instance.GetSystemLanguage() == SimplifiedChinese, LangTypeStatic == ELangType.ZH_CN);
        CLog.LangLog($"是否为简体地区：{isRegion}");
        CLog.LangLog($"是否为简体语言：{isLanguage}");
        return Now.Value.IsChinese &= isRegion && isLanguage; // once false, it stays false
    }

    public void SetLangData(Dictionary<string, LangData>? texts) => _texts.Set(texts);

    public void SetImageData(Dictionary<string, ImageData>? pictures) => _pictures.Set(pictures);

    /// <summary>The text in the current language, or the id if there is no such text.</summary>
    public string Get(string? id) => Get(id, LangTypeStatic).Replace("\\n", "\n");

    public string Get(string? id, ELangType language)
    {
        if (string.IsNullOrEmpty(id))
            return "";
        // Between two games the last game's texts are used.
        if ((IsInitialized ? _texts : LastTexts.Value) is not { } texts)
        {
            ReportManager.Instance.Reportclient_error(NoTexts, "多语言集合为空");
            return id;
        }
        if (!texts.IsThere)
        {
            _isAwaited = true;
            return id;
        }

        var row = texts.Find(id);
        // Reports an id that the table has without a usable row. An unknown id isn't reported and
        // simply comes back as the text.
        if (row is null && texts.Has(id))
            ReportManager.Instance.Reportclient_error(NoText, $"多语言配置为空，当前语种{language}");
        // An empty translation counts as missing. If the row lacks Fi and the default is EN, the
        // English text is used, and if that is empty too, the id.
        return FirstOf(row?[language], row?[GlobalData.appDefaultLangType], id);
    }

    /// <summary>
    /// Rounds to at most three decimals and drops trailing zeros: 1234.5 becomes "1,234.5" in
    /// English and "1.234,5" in German.
    /// </summary>
    public string Number(double value) => value.ToString("#,##0.###", Now.Value.Numbers);

    public string Price(string price) => price.Replace(".", Now.Value.Numbers.NumberDecimalSeparator, StringComparison.Ordinal); // such as "4.99"

    /// <param name="args">May begin with a language.</param>
    public string GetFormat(string? id, params object?[] args) =>
        args is [ELangType language, .. var others] ? GetFormat(id, language, others) : GetFormat(id, LangTypeStatic, args);

    // Without params, because C# would then take a 0 as the first argument for a language.
    public string GetFormat(string? id, ELangType language, object?[] args)
    {
        args ??= []; // callers without arguments may pass null
        // This overload of Get leaves a written \n as two characters, so it is turned into a line
        // break here, before the arguments are put in.
        var text = Get(id, language).Replace("\\n", "\n");
        try
        {
            return string.Format(text, args);
        }
        catch (FormatException)
        {
            // Reached for instance when the text contains {1} but there is one argument. The
            // player then sees the text with its placeholders.
            CLog.Error($"The text '{id}' in {language} doesn't fit its {args.Length} arguments.");
            return text;
        }
    }

    public string[] GetImageData(string? id) => GetImageData(id, LangTypeStatic); // sprite and atlas

    /// <summary>
    /// The result has at least two entries, so callers can read sprite and atlas without checking.
    /// Unlike texts, pictures don't fall back to the default language: a missing one gives two
    /// empty strings. That array is shared, so don't write to it.
    /// </summary>
    public string[] GetImageData(string? id, ELangType language) => _pictures.Find(id ?? "")?[language] is [_, _, ..] picture ? picture : NoPicture;

    private static string FirstOf(params ReadOnlySpan<string?> texts)
    {
        foreach (var text in texts)
            if (!string.IsNullOrEmpty(text))
                return text;
        return "";
    }

    /// <summary>
    /// Applies a language to lookups, numbers and fonts. It neither saves the choice nor refreshes
    /// the UI; that is left to the LangType setter.
    /// </summary>
    private static void Use(ELangType language)
    {
        Now.Value.Language = language;
        var separator = SeparatorOf(language);
        // The decimal separator follows from the group separator: a comma goes with a point, while
        // a point or a no-break space goes with a comma.
        Now.Value.Numbers = new NumberFormatInfo { NumberGroupSeparator = separator, NumberDecimalSeparator = separator == "," ? "." : "," };
        LanguageFonts.Use(language);
    }

    private static string SeparatorOf(ELangType language) => language switch
    {
        ELangType.Ge or ELangType.SP or ELangType.Po or ELangType.It => ".",
        ELangType.Fr or ELangType.RU => "\u00A0",
        _ => ",",
    };

    /// <summary>
    /// These values hold until Use is first called. Numbers is replaced as a whole, because
    /// InvariantInfo is read-only.
    /// </summary>
    private sealed class Choice
    {
        public ELangType Language = ELangType.EN;
        public NumberFormatInfo Numbers = NumberFormatInfo.InvariantInfo;
        public bool IsChinese = true;
    }
}
