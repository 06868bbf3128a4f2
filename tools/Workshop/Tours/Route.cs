global using Stop = CommonGameModule.Debugger.WindowSample;
global using Stops = CommonGameModule.Debugger.WindowSamples;

namespace Workshop.Tours;

/// <summary>All windows with the sample data that testers see in them, too, and from the folder <c>Subjects</c> what takes a player's hands.</summary>
internal static class Route
{
    private static readonly Stops[] Subjects =
    [
        .. new[] { typeof(Stops).Assembly, typeof(Route).Assembly }
            .SelectMany(library => library.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(Stops)))
            .OrderBy(type => type.Name)
            .Select(type => (Stops)Activator.CreateInstance(type)!),
    ];

    public static IReadOnlyList<Stop> AtHome { get; } = [.. Subjects.SelectMany(subject => subject.AtHome)];

    public static IReadOnlyList<Stop> InLevel { get; } = [.. Subjects.SelectMany(subject => subject.InLevel)];

    /// <summary>What the tour passes anyway, and what nobody sees.</summary>
    public static IReadOnlyList<string> Passed { get; } =
    [
        "MainMenuUI", "TagUI", "GamePlayUI", "Game3DPlayUI", "RingPlayUI", "GameStarUI", "TipTextUI", "ItemCountUI",
        "ShieldClickUI", "Mask_OpenBoxUI", "ViewQueueManageMaskUI",
    ];
}
