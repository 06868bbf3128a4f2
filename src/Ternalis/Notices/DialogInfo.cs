namespace Ternalis;

/// <summary>What an alert says and does. Its buttons appear only when they have something to do.</summary>
public sealed class DialogInfo
{
    /// <summary>Ids of the language table, like the other texts.</summary>
    public string titleInfo { get; set; } = "";
    public string contentInfo { get; set; } = "";
    public string sureBtnInfo { get; set; } = "OK";
    public string cancleBtnInfo { get; set; } = "Cancel";

    /// <summary>An answer closes the alert.</summary>
    public bool autoClose { get; set; } = true;

    /// <summary>"Sure" gives something up: that answer is red then, and staying is the next step.</summary>
    public bool isLoss { get; set; }

    /// <summary>The guild whose crest stands above the question.</summary>
    public string guild { get; set; } = "";

    public Action? onSure { get; set; }
    public Action? onCancel { get; set; }
    public Action? onClose { get; set; }
    public OpenMessageType openType { get; set; }
}
