namespace Brevonet;

/// <summary>The keys only prevent accidental edits; the program contains them. Files written with another key can't be read.</summary>
public sealed record CipherKeys
{
    public string Framework { get; init; } = "GoRunFar"; // for the framework's small records and packaged lists
    public string Configuration { get; init; } = "MelaKoTurp"; // for packs of configuration tables
    public string Data { get; init; } = "fenKap"; // for the files of the data models
}
