/*
 * Holds two login texts. The component added last is the one that Ins returns; before that, Ins is
 * null.
 */
using Diorama;
using Diorama.Scenes;

namespace CommonGameModule.Login;

public sealed class LoginTest : Component
{
    private static readonly PerSession<LoginTest?> Now = new(() => null);

    public static LoginTest? Ins => Now.Value;

    public string DeviceId { get; set; } = "";
    public string userType { get; set; } = "";

    protected override void OnAdded() => Now.Value = this;
}
