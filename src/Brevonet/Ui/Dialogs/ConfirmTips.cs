/*
 * Sends questions and one-button messages to a single ConfirmUI kept per session, and waiting
 * periods to LoadingCover. The ShowConfirm overloads differ in their number of buttons and in the
 * source of the button texts: BrevonetLang for enum keys, LangModule for string keys.
 */
using Diorama;

namespace Brevonet;

/// <summary>Shows a question over everything else, and a cover while the player has to wait. A new question replaces the current one.</summary>
public static class ConfirmTips
{
    private static readonly PerSession<ConfirmUI?> Box = new(() => null);

    /// <summary>
    /// Builds the box on first use, and again once its scene object is no longer alive.
    /// </summary>
    private static ConfirmUI Dialog => Box.Value is { sceneObject.IsAlive: true } box ? box : Box.Value = new ConfirmUI();

    private static LangModule Texts => GameFrameEntry.GetModule<LangModule>();

    public static void ShowConfirm(string content, Action? onTrue, Action? onFalse) =>
        ShowConfirm(content, onTrue, BrevonetLangKey.True, BrevonetLangKey.Fasle, onFalse);

    public static void ShowConfirm(string content, Action? onTrue, BrevonetLangKey trueKey, BrevonetLangKey falseKey, Action? onFalse) =>
        Dialog.Ask(content, BrevonetLang.Get(trueKey), onTrue, BrevonetLang.Get(falseKey), onFalse);

    public static void ShowConfirm(string content, Action? onTrue, string trueKey, string falseKey, Action? onFalse) =>
        Dialog.Ask(content, Texts.Get(trueKey), onTrue, Texts.Get(falseKey), onFalse);

    public static void ShowConfirm(string content, BrevonetLangKey key, Action? onClick) => Dialog.Tell(content, BrevonetLang.Get(key), onClick);

    public static void ShowConfirm(string content, string langKey, Action? onClick) => Dialog.Tell(content, Texts.Get(langKey), onClick);

    /// <summary>
    /// Reads Box instead of Dialog, so that closing doesn't build a box when there is none. The
    /// callbacks are dropped without being run.
    /// </summary>
    public static void CloseConfirm() => Box.Value?.Hide();

    /// <summary>
    /// The type is the key in LoadingCover's set, so repeated calls count once and one
    /// CloseLoadingUI ends them all.
    /// </summary>
    public static void ShowLoadingUI() => LoadingCover.Ask(typeof(ConfirmTips)); // blocks all taps

    public static void CloseLoadingUI() => LoadingCover.Release(typeof(ConfirmTips));
}
