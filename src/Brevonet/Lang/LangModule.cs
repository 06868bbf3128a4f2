using System.Globalization;
using Diorama;
using VyrSDK;

namespace Brevonet;

/// <summary>The game's translated texts and pictures, in the current language.</summary>
public sealed class LangModule : GameFrameModule
{
    private const int NoTexts = 1003;
    private const int NoText = 1004;
    private const int SimplifiedChinese = 1;

    private static readonly PerSession<Choice> Now = new(() => new Choice());
    private static readonly PerSession<LazyTable<string, LangData>?> LastTexts = new(() => null);
    private static readonly string[] NoPicture = ["", ""];

    private readonly LazyTable<string, LangData> _texts = new("LanguageConfig", "Lang:设置多语言数据", "语言表", row => row.id, tag: LogTAG.Lang);
    private readonly LazyTable<string, ImageData> _pictures = new("MLanguageImageConfig", "Lang:设置多语言数据图片", "多语言图片表", row => row.id, tag: LogTAG.Lang);

    private bool _isAwaited;

    /// <summary>The current language, without access to the module.</summary>
    public static ELangType LangTypeStatic => Now.Value.Language;

    /// <summary>Fallback if the system language isn't supported.</summary>
    public static ELangType DefaultLangType => GlobalData.appDefaultLangType;

    /// <summary>The languages that the game ships.</summary>
    public static LocalELangLibrary LangLibraryStatic => GlobalData.localELangLibrary;

    /// <summary>True for Chinese devices with simplified Chinese, where different rules apply.</summary>
    public static bool IsChinaPhone => Now.Value.IsChinese;

    public override int Priority => ModulePriority.LangModule;

    /// <summary>The current language. Setting it updates all open windows and stores the choice.</summary>
    public ELangType LangType
    {
        get => LangTypeStatic;
        set
        {
            if (value == LangTypeStatic)
                return;
            if (!GlobalData.localELangLibrary.Has(value))
            {
                CLog.LangLog("当前选择的语言，本地没有相应的语言库，即将使用默认语言");
                value = GlobalData.appDefaultLangType;
            }
            StartLanguage.Choose(value);
            CLog.LangLog($"主动设置语言={value}");
            Use(value);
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
        _isAwaited = false;
        GameFrameEntry.GetModule<UIModule>().RefreshLang();
    }

    /// <summary>Selects the initial language. Call it when all modules are initialised.</summary>
    /// <param name="library">The languages that the game ships.</param>
    public void SetLocalLangLibrary(LocalELangLibrary library, ELangType defaultLanguage)
    {
        GetAPPLangType(library, defaultLanguage);
        CheckIsChinaPhone();
    }

    /// <summary>Determines the initial language and applies it.</summary>
    /// <inheritdoc cref="SetLocalLangLibrary"/>
    public static ELangType GetAPPLangType(LocalELangLibrary library, ELangType defaultLanguage)
    {
        if (AppSetting.PSetting is { } setting && setting.VerifyLangValue())
        {
            (library, defaultLanguage) = (setting.LangLibrary, setting.DefaultLang);
            CLog.LangLog($"使用工程配置文件里面填写的语言设置：DefaultLang=[{defaultLanguage}] LangLibrary=[{library}]");
        }
        GlobalData.localELangLibrary = library;
        GlobalData.appDefaultLangType = defaultLanguage;
        Use(StartLanguage.Find(library, defaultLanguage, AppInfoManager.Instance.GetLocaleLanguageCode()));
        CLog.LangLog($"APP语言环境为:{LangTypeStatic}");
        return LangTypeStatic;
    }

    /// <summary>Once false, it stays false.</summary>
    public static bool CheckIsChinaPhone()
    {
        var (isRegion, isLanguage) = (AppInfoManager.Instance.GetSystemLanguage() == SimplifiedChinese, LangTypeStatic == ELangType.ZH_CN);
        CLog.LangLog($"是否为简体地区：{isRegion}");
        CLog.LangLog($"是否为简体语言：{isLanguage}");
        return Now.Value.IsChinese &= isRegion && isLanguage;
    }

    /// <summary>Sets the texts by id. Optional: otherwise the table is read on first use.</summary>
    public void SetLangData(Dictionary<string, LangData>? texts) => _texts.Set(texts);

    /// <inheritdoc cref="SetLangData"/>
    public void SetImageData(Dictionary<string, ImageData>? pictures) => _pictures.Set(pictures);

    /// <summary>The text in the current language. Returns an unknown id unchanged.</summary>
    public string Get(string? id) => Get(id, LangTypeStatic).Replace("\\n", "\n");

    /// <summary>The text exactly as in the table, in the default language if there is no translation.</summary>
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
        if (row is null && texts.Has(id))
            ReportManager.Instance.Reportclient_error(NoText, $"多语言配置为空，当前语种{language}");
        return FirstOf(row?[language], row?[GlobalData.appDefaultLangType], id);
    }

    /// <summary>An integer with the current language's digit separators.</summary>
    public string Number(long value) => value.ToString("N0", Now.Value.Numbers);

    /// <summary>A price such as "4.99" with the current language's decimal separator.</summary>
    public string Price(string price) => price.Replace(".", Now.Value.Numbers.NumberDecimalSeparator, StringComparison.Ordinal);

    /// <summary>Replaces {0}, {1} … in the text with arguments.</summary>
    public string GetFormat(string? id, params object?[] args) => GetFormat(id, LangTypeStatic, args);

    /// <inheritdoc cref="GetFormat(string?, object?[])"/>
    public string GetFormat(string? id, ELangType language, object?[] args)
    {
        var text = Get(id, language).Replace("\\n", "\n");
        try
        {
            return string.Format(text, args);
        }
        catch (FormatException)
        {
            CLog.Error($"The text '{id}' in {language} doesn't fit its {args.Length} arguments.");
            return text;
        }
    }

    /// <summary>Sprite and atlas; two empty strings if there is no such picture.</summary>
    public string[] GetImageData(string? id) => GetImageData(id, LangTypeStatic);

    /// <inheritdoc cref="GetImageData(string?)"/>
    public string[] GetImageData(string? id, ELangType language) => _pictures.Find(id ?? "")?[language] is [_, _, ..] picture ? picture : NoPicture;

    private static string FirstOf(params ReadOnlySpan<string?> texts)
    {
        foreach (var text in texts)
            if (!string.IsNullOrEmpty(text))
                return text;
        return "";
    }

    private static void Use(ELangType language)
    {
        Now.Value.Language = language;
        var separator = SeparatorOf(language);
        Now.Value.Numbers = new NumberFormatInfo { NumberGroupSeparator = separator, NumberDecimalSeparator = separator == "," ? "." : "," };
        LanguageFonts.Use(language);
    }

    private static string SeparatorOf(ELangType language) => language switch
    {
        ELangType.Ge or ELangType.SP or ELangType.Po or ELangType.It => ".",
        ELangType.Fr or ELangType.RU => "\u00A0",
        _ => ",",
    };

    private sealed class Choice
    {
        public ELangType Language = ELangType.EN;
        public NumberFormatInfo Numbers = NumberFormatInfo.InvariantInfo;
        public bool IsChinese = true;
    }
}
