#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Ui;

public class Gauge : Picture
{
    public Gauge(string name = "", Node? parent = null) : base(name, parent) { }
    public float Max { get; set; } = default!;
    public float Value { get; set; } = default!;
}
