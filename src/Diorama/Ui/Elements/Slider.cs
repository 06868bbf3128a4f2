#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Ui;

public class Slider : Picture
{
    public Slider(string name = "", Node? parent = null) : base(name, parent) { }
    public float Min { get; set; } = default!;
    public float Max { get; set; } = default!;
    public float Value { get; set; } = default!;
    public event Action<float>? Changed;
}
