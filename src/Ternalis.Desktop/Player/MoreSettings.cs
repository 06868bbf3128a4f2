/*
 * Shows the page for volume, window mode and language, and applies each change at once instead of
 * on closing. OnAdded connects the controls and shows the current state. BindVolume ties one
 * slider to one voice type, while Choose switches the language and ShowLanguage moves the marker
 * to its button. Window mode is also read back in each frame, because it can change elsewhere.
 */
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Player;

internal sealed class MoreSettings() : SystemScreen("ui/desktop/moresettings")
{
    private const float SlideTime = 0.18f;

    /// <summary>
    /// The layout needs a button named after each of these values, and a page of that name in the
    /// "Language" state.
    /// </summary>
    private static readonly ELangType[] Languages =
    [
        ELangType.EN, ELangType.Ge, ELangType.Fr,
        ELangType.SP, ELangType.It, ELangType.Po,
        ELangType.RU, ELangType.Ma, ELangType.JA,
        ELangType.KO, ELangType.ZH_CN, ELangType.ZH_TW,
    ];

    private Toggle _isInWindow = null!;

    protected override void OnAdded()
    {
        BindVolume("Music", VoiceType.Music, GlobalData.MusicGameVolume);
        BindVolume("Sound", VoiceType.Sound, GlobalData.SoundGameVolume);
        _isInWindow = Root.Named<Toggle>("TglFullScreen")!;
        // The toggle means "in a window", the reverse of View.FullScreen, despite the node's name.
        _isInWindow.On = !View.FullScreen;
        _isInWindow.Changed += (_, isInWindow) => View.FullScreen = !isInWindow;
        foreach (var language in Languages)
            Root.Named<Button>($"{language}")!.Clicked += () => Choose(language);
        // Time 0 puts the marker in place without the slide that a later choice shows.
        ShowLanguage(0);
        Root.Named<Button>("BtnClose")!.Clicked += () => Close(true);
    }

    protected override void OnFrame(float delta)
    {
        // The base method closes the page on Escape, so this call must stay.
        base.OnFrame(delta);
        // The full-screen key also works while this page is open.
        _isInWindow.On = !View.FullScreen;
    }

    private void BindVolume(string name, VoiceType type, float volume)
    {
        var slider = Root.Named<Slider>(name)!;
        slider.Value = volume;
        Mark(slider, type);
        slider.Changed += value =>
        {
            AudioManager.Instance.SetMusicGameVolume(type, value);
            Mark(slider, type);
        };
        // The click lets the player hear the new sound volume. It waits for the release, as
        // Changed can come many times during one drag.
        if (type == VoiceType.Sound)
            slider.Released += _ => Sounds.Play(AudioParams.AUDIO_BUTTON_CLICK);
    }

    /// <summary>
    /// The state is found by the voice type's name, not the slider's. A value of 0 shows "off", and
    /// 0.01 already shows "on".
    /// </summary>
    private void Mark(Slider slider, VoiceType type) => Root.State($"{type}")!.Page = slider.Value > 0 ? "on" : "off";

    private void Choose(ELangType language)
    {
        Texts.LangType = language;
        // Hidden texts are included, or they would still have the old language when they appear.
        foreach (var text in Root.All<IUILang>(inactive: true))
            text.Refresh();
        ShowLanguage(SlideTime);
    }

    private void ShowLanguage(float time)
    {
        var chosen = Root.Named<Button>($"{Texts.LangType}")!;
        Root.Named<UiNode>("Chosen")!.MoveSpot(chosen.Spot, time).With(Ease.OutCubic).On(TimeKind.Always);
        Root.State("Language")!.Page = $"{Texts.LangType}";
    }
}
