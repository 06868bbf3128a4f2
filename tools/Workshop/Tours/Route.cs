using CommonGameModule.Debugger;

namespace Workshop.Tours;

/// <summary>All windows, with the same sample data as on the testers' pages. Windows that need player actions are in the folder <c>Subjects</c>.</summary>
internal static class Route
{
    private static readonly SubjectSamples[] Subjects =
    [
        .. new[] { typeof(SubjectSamples).Assembly, typeof(Route).Assembly }
            .SelectMany(library => library.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(SubjectSamples)))
            .OrderBy(type => type.Name)
            .Select(type => (SubjectSamples)Activator.CreateInstance(type)!),
    ];

    public static IReadOnlyList<WindowSample> AtHome { get; } = [.. Subjects.SelectMany(subject => subject.AtHome)];

    public static IReadOnlyList<WindowSample> InLevel { get; } = [.. Subjects.SelectMany(subject => subject.InLevel)];

    // Windows that the tour shows anyway, and invisible ones.
    public static IReadOnlyList<string> Passed { get; } =
    [
        "MainMenuUI", "TagUI", "GamePlayUI", "Game3DPlayUI", "RingPlayUI", "GameStarUI", "TipTextUI", "ItemCountUI",
        "ShieldClickUI", "Mask_OpenBoxUI", "ViewQueueManageMaskUI",
    ];
}
