/*
 * Sets up the host, preferences and modules, then loads the config tables and sets the language.
 * Run drives the frames itself while it waits, so the tables are there when it continues with the
 * language.
 */
using Brevonet;
using Diorama;

namespace Workshop;

/// <summary>Starts the framework with the game's tables, but without the game.</summary>
internal static class FrameworkStart
{
    public static void Run(ELangType language)
    {
        BrevonetHost.Init();
        UserDataPrefs.OnInit();
        GameFrameEntry.GetModule<VersionMondule>();
        GameFrameEntry.GetModule<AssetbundleModule>();
        GameFrameEntry.GetModule<ResourcesModule>();
        GameFrameEntry.GetModule<TimeModule>();
        GameFrameEntry.GetModule<UIModule>();
        GameFrameEntry.GetModule<LangModule>();
        GameFrameEntry.GetModule<EffectModule>();
        // Step serves as the condition: it is called again as frames advance, until it reports the
        // end.
        App.AdvanceUntil(new ModuleStart().Step);
        GameFrameEntry.Start();
        UpdateManager.AddHandle(() => GameFrameEntry.Update(Clock.Delta, Clock.RealDelta));

        ConfigRead.IsUserJsonUtility = true;
        // The tables arrive through a callback, so the next line advances frames until they are
        // set.
        ResLoadHelper.LoadAsset("data/config", tables => ConfigRead.configRes = tables);
        App.AdvanceUntil(() => ConfigRead.configRes is not null);
        StartLanguage.Choose(language);
        // The library is a flag made from the language's number: 3 becomes 1 << 3, which is 8.
        GameFrameEntry.GetModule<LangModule>().SetLocalLangLibrary((LocalELangLibrary)(1 << (int)language), language);
    }
}
