#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Ui;

public class ModelBox : UiNode
{
    public ModelBox(string name = "", Node? parent = null) : base(name, parent) { }
    public Node? Shown { get; } = default!;
    public void Show(Template? model) { }
    public bool Fit { get; set; } = default!;
    public Vector3 Pose { get; set; } = default!;
    public float Spin { get; set; } = default!;
}
