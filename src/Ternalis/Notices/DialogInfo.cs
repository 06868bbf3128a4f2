namespace Ternalis;

public sealed class DialogInfo
{
    public string titleInfo { get; set; } = ""; // a text key, like the following
    public string contentInfo { get; set; } = "";
    public string sureBtnInfo { get; set; } = "OK";
    public string cancleBtnInfo { get; set; } = "Cancel";
    public bool autoClose { get; set; } = true; // after any answer
    public bool isLoss { get; set; } // "Sure" gives something up: it is red, and "Cancel" stands out
    public string guild { get; set; } = ""; // its crest is shown above the question
    public Action? onSure { get; set; }
    public Action? onCancel { get; set; }
    public Action? onClose { get; set; }
    public OpenMessageType openType { get; set; }
}
