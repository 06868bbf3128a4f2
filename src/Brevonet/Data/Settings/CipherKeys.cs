namespace Brevonet;

/// <summary>
/// The keys of encrypted files. They only prevent accidental edits and are not secret, because the program contains them.
/// After changing a key, files written with the old one can't be read.
/// </summary>
public sealed record CipherKeys
{
    /// <summary>For the framework's small records and packaged lists.</summary>
    public string Framework { get; init; } = "GoRunFar";

    /// <summary>For packs of configuration tables.</summary>
    public string Configuration { get; init; } = "MelaKoTurp";

    /// <summary>For the files of the data models.</summary>
    public string Data { get; init; } = "fenKap";
}
