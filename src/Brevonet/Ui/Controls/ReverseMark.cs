using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>A picture that is visible only outside the masks around it.</summary>
public sealed class ReverseMark : Picture
{
    public ReverseMark(string name = "", Node? parent = null) : base(name, parent) => IsOutside = true;
}
