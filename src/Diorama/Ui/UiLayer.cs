/*
 * Names the UI layers; UiRoot.Of uses their order as index into Layers.
 */
namespace Diorama.Ui;

public enum UiLayer { UIMain, UIWindow, UIPopup, UITip, UIAlert, UIStory, UIMessage, Top, System }
