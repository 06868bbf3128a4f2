/*
 * Holds animation names; nameof ties each string to its field, so renaming a field changes the
 * string.
 */
namespace Brevonet;

public sealed class PlayerAnimation
{
    public string amazed = nameof(amazed);
    public string happy_01 = nameof(happy_01);
    public string happy_02 = nameof(happy_02);
    public string ide = nameof(ide);
    public string sad = nameof(sad);
}
