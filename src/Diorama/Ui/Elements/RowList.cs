#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Ui;

public class RowList : ScrollBox
{
    public RowList(string name = "", Node? parent = null) : base(name, parent) { }
    public int Count { get; set; } = default!;
    public Action<int, UiNode>? Render { get; set; } = default!;
    public int Selected { get; set; } = default!;
    public event Action<int, UiNode>? RowClicked;
    public UiNode? Row(int index) => throw new NotImplementedException();
    public void Refresh() { }
    public void ShowRow(int index) { }
}
