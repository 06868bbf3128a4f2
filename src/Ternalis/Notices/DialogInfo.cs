namespace Ternalis;

/// <summary>Texts and answers of an alert. Buttons without an action are hidden.</summary>
public sealed class DialogInfo
{
    /// <summary>Key of the language table, like the other texts.</summary>
    public string titleInfo { get; set; } = "";
    public string contentInfo { get; set; } = "";
    public string sureBtnInfo { get; set; } = "OK";
    public string cancleBtnInfo { get; set; } = "Cancel";

    /// <summary>Closes the alert after any answer.</summary>
    public bool autoClose { get; set; } = true;

    /// <summary>True if "Sure" gives something up. The button is red then, and "Cancel" stands out.</summary>
    public bool isLoss { get; set; }

    /// <summary>Shows this guild's crest above the question.</summary>
    public string guild { get; set; } = "";

    public Action? onSure { get; set; }
    public Action? onCancel { get; set; }
    public Action? onClose { get; set; }
    public OpenMessageType openType { get; set; }
}
