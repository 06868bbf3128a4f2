namespace Workshop.Tours;

/// <summary>A window, and how it opens if it needs sample data.</summary>
internal sealed record Stop(string Window, Action? Open = null)
{
    private static readonly Stops[] Subjects =
        [.. typeof(Stops).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Stops))).OrderBy(type => type.Name).Select(type => (Stops)Activator.CreateInstance(type)!)];

    public static IReadOnlyList<Stop> AtHome { get; } = [.. Subjects.SelectMany(subject => subject.AtHome)];

    public static IReadOnlyList<Stop> InLevel { get; } = [.. Subjects.SelectMany(subject => subject.InLevel)];

    /// <summary>What the tour passes anyway, and what nobody sees.</summary>
    public static IReadOnlyList<string> Passed { get; } =
    [
        "MainMenuUI", "TagUI", "GamePlayUI", "GameStarUI", "TipTextUI", "ItemCountUI",
        "ShieldClickUI", "Mask_OpenBoxUI", "ViewQueueManageMaskUI",
    ];
}
