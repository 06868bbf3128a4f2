namespace Brevonet;

/// <summary>
/// The keys of enciphered files. They keep players from editing their progress by accident, and are no secret: the program holds them.
/// Change one and the files written with it can't be read any more.
/// </summary>
public sealed record CipherKeys
{
    /// <summary>The framework's small records and packaged lists.</summary>
    public string Framework { get; init; } = "GoRunFar";

    /// <summary>Packs of configuration tables.</summary>
    public string Configuration { get; init; } = "MelaKoTurp";

    /// <summary>The data models' files.</summary>
    public string Data { get; init; } = "fenKap";
}
