/*
 * Checks the texts, pictures and number formats of LangModule and the framework's own texts in
 * BrevonetLang. Start shows a page with a few keys, and Begin fills the table and names the
 * shipped languages. The tests then change LangType or restart the game and compare what is on the
 * screen. Begin has to be repeated after a restart, before the language is looked at.
 */
using Brevonet.Tests.Ui;
using Diorama.Scenes;
using Diorama.Tools;

namespace Brevonet.Tests.Lang;

public sealed class LangTests
{
    private const LocalELangLibrary Shipped = LocalELangLibrary.EN | LocalELangLibrary.JA | LocalELangLibrary.It;

    private static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    [Fact]
    public void Another_language_changes_all_texts_at_once_and_stays()
    {
        using var game = Start();
        Diorama.Content.Assets.Now<Template>("ui/page")!.Create();
        // A key that isn't in the table is shown as it is, like "Unknown".
        Assert.Equal(["Play", "Unknown", "Go", "Play"], Pilot.Texts());

        Texts.LangType = ELangType.It;
        // "Go" has no Italian text and keeps the English one.
        Assert.Equal(["Gioca", "Unknown", "Go", "Gioca"], Pilot.Texts());

        game.Restart();
        Begin();
        // Begin passes EN as the default again, but the language chosen before the restart wins.
        Assert.Equal(ELangType.It, LangModule.LangTypeStatic);
    }

    [Fact]
    public void Texts_break_lines_take_arguments_and_survive_bad_ones()
    {
        using var game = Start();
        // The table holds a backslash and an "n", which become a real line break when the text is
        // read.
        Assert.Equal("one\ntwo", Texts.Get("Lines"));
        Assert.Equal("Level 7", Texts.GetFormat("Level", 7));
        // A literal 0 also converts to any enum, so this call must not be mistaken for the one
        // with a language below.
        Assert.Equal("Level 0", Texts.GetFormat("Level", 0));
        Assert.Equal("Level 7", Texts.GetFormat("Level", ELangType.EN, 7));
        // Without an array of arguments the text comes back unformatted.
        Assert.Equal("one\ntwo", Texts.GetFormat("Lines", null!));
        // The lone brace is no valid format, so the text is returned as it stands and one error is
        // logged.
        Assert.Equal("50% {", Texts.GetFormat("Broken", 1));
        Assert.Single(game.TakeErrors());
        Assert.Equal("", Texts.Get(null));
        Texts.SetImageData(null);
        // Even without a table there are two entries, so callers can read both the picture and its
        // atlas.
        Assert.Equal(["", ""], Texts.GetImageData("Logo"));
    }

    [Fact]
    public void Texts_shown_before_the_table_is_there_get_their_words_later()
    {
        using var game = new TestGame(("ui/page.xml", """<ui><text key="Play"/></ui>"""));
        // The modules are started without any texts, so the page has only the key to show at
        // first.
        GameFrameEntry.GetModule<UIModule>();
        GameFrameEntry.GetModule<LangModule>();
        TestGame.StartModules();
        Diorama.Content.Assets.Now<Template>("ui/page")!.Create();
        Assert.Equal(["Play"], Pilot.Texts());

        // The page exists already and isn't created again. Its text has to follow the new table by
        // itself.
        Texts.SetLangData(new() { ["Play"] = new LangData { id = "Play", en = "Start" } });
        TestGame.Advance(0.1);
        Assert.Equal(["Start"], Pilot.Texts());
    }

    [Fact]
    public void Pictures_with_writing_follow_the_language()
    {
        using var game = UiGame.Start(("uiatlas/main/play.png", Resources.PackTests.Small), ("uiatlas/main/gioca.png", Resources.PackTests.Small), ("ui/page.xml", """<ui><image name="Logo" imagekey="Logo"/></ui>"""));
        Begin();
        // Each entry is the name of a picture and its atlas: "play" in "main" is the file
        // uiatlas/main/play.png.
        Texts.SetImageData(new() { ["Logo"] = new ImageData { id = "Logo", en = ["play", "main"], It = ["gioca", "main"] } });
        var logo = Diorama.Content.Assets.Now<Template>("ui/page")!.Create().Named<Diorama.Ui.Picture>("Logo")!;
        // The picture appears only after some frames, here and after the change of language.
        TestGame.Advance(0.2);
        Assert.Equal("play", logo.Sprite!.Name);
        Texts.LangType = ELangType.It;
        TestGame.Advance(0.2);
        Assert.Equal("gioca", logo.Sprite!.Name);
    }

    [Fact]
    public void A_language_that_is_not_shipped_gives_way_to_the_default_one_until_the_next_start()
    {
        using var game = Start();
        Texts.LangType = ELangType.JA;
        Texts.LangType = ELangType.KO;
        // KO isn't among the shipped languages. The default is used for now but not saved, so JA
        // is back after the restart.
        Assert.Equal(ELangType.EN, LangModule.LangTypeStatic);

        game.Restart();
        Begin();
        Assert.Equal(ELangType.JA, LangModule.LangTypeStatic);
    }

    /// <summary>
    /// The price is passed as text with a point, and only its separator changes.
    /// </summary>
    [Theory]
    [InlineData(ELangType.EN, "1,250", "4.99")]
    [InlineData(ELangType.It, "1.250", "4,99")]
    public void Numbers_and_prices_have_the_separators_of_their_language(ELangType language, string number, string price)
    {
        using var game = Start();
        Texts.LangType = language;
        Assert.Equal((number, price), (Texts.Number(1250), Texts.Price("4.99")));
    }

    [Fact]
    public void The_frameworks_own_texts_speak_every_language_of_the_game()
    {
        using var game = UiGame.Start();
        var keys = Enum.GetValues<BrevonetLangKey>().Where(key => key != BrevonetLangKey.AntiAddictionTips).ToArray();
        var english = keys.Select(BrevonetLang.Get).ToArray();
        foreach (var language in (ELangType[])[ELangType.JA, ELangType.KO, ELangType.RU, ELangType.SP, ELangType.Fr, ELangType.Po, ELangType.Ge, ELangType.It, ELangType.Ma])
        {
            // Each language has the bit of its own number in the library, so this ships just the
            // one that is tested.
            Texts.SetLocalLangLibrary((LocalELangLibrary)(1 << (int)language), language);
            // Collects the keys whose text is missing or still the English one. Only Fasle may be
            // among them.
            var same = keys.Where((key, index) => BrevonetLang.Get(key) is var text && (text.Length == 0 || text == english[index]));
            Assert.True(same.All(key => key == BrevonetLangKey.Fasle), $"{language}: {string.Join(' ', same)}"); // "No" is the same word in some
        }
    }

    /// <summary>
    /// If an id occurs twice, the first entry counts. If the table is cut off, nothing of it is
    /// used and the key itself is returned.
    /// </summary>
    [Theory]
    [InlineData("""[{"id": "And", "EN": "and"}, {"id": "And", "EN": "or"}]""", "and")]
    [InlineData("""[{"id": "And", "EN": "and"}, {"id": """, "And")]
    public void The_frameworks_own_texts_survive_a_damaged_table(string table, string text)
    {
        using var game = UiGame.Start(("data/config/gflanguageconfig.json", table));
        Assert.Equal(text, BrevonetLang.Get("And"));
        // Asked again, it gives the same answer without a second error, so the damaged table is
        // reported only once.
        Assert.Equal(text, BrevonetLang.Get("And"));
        Assert.Single(game.TakeErrors());
    }

    /// <summary>
    /// Devices 2 and 1 both lead to ZH_TW, while 12 and -1 end at the default EN.
    /// </summary>
    [Theory]
    [InlineData(4, ELangType.It)]
    [InlineData(3, ELangType.EN)]
    [InlineData(2, ELangType.ZH_TW)]
    [InlineData(1, ELangType.ZH_TW)]
    [InlineData(15, ELangType.Nb)]
    [InlineData(12, ELangType.EN)]
    [InlineData(-1, ELangType.EN)]
    public void The_first_start_follows_the_device_as_far_as_it_can(int device, ELangType language)
    {
        using var game = UiGame.Start();
        Assert.Equal(language, StartLanguage.Find(Shipped | LocalELangLibrary.ZH_TW | LocalELangLibrary.Nb, ELangType.EN, device));
    }

    private static TestGame Start()
    {
        // The order of these four elements is the order in which Pilot.Texts lists them.
        var game = UiGame.Start(("ui/page.xml", """<ui><text key="Play"/><text key="Unknown"/><button key="Go"/><input key="Play"/></ui>"""));
        Begin();
        return game;
    }

    private static void Begin()
    {
        // "Go" lacks Italian, "Lines" has an escaped line break and "Broken" a lone brace, each
        // for a check above.
        Texts.SetLangData(new LangData[]
        {
            new() { id = "Play", en = "Play", It = "Gioca" },
            new() { id = "Go", en = "Go" },
            new() { id = "Lines", en = "one\\ntwo" },
            new() { id = "Level", en = "Level {0}" },
            new() { id = "Broken", en = "50% {" },
        }.ToDictionary(text => text.id));
        Texts.SetLocalLangLibrary(Shipped, ELangType.EN);
    }
}
