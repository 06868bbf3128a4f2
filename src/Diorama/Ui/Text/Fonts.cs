#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Ui;

public static class Fonts
{
    public static void Use(params string[] paths) { }
}
