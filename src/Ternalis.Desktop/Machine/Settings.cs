using Brevonet;
using Diorama.Storage;

namespace Ternalis.Desktop.Machine;

/// <summary>Settings that players and developers can edit in "Services/settings.json" in the user folder.</summary>
internal sealed class Settings
{
    private const string FileName = "Services/settings.json";

    /// <summary>Short breaks between levels, in place of interstitial ads.</summary>
    public bool Interstitials = false;

    /// <summary>Enables the developers' tools. Debug builds always have them.</summary>
    public bool IsDebug = false;

    /// <summary>Shows pictures of toys in the advertising spaces of lists.</summary>
    public bool FeedAds = false;

    /// <summary>The https address of a table of test servers. Default: "domains.json" in the same folder, for test builds.</summary>
    public string DomainTable = "";

    /// <summary>Writes a detailed log.</summary>
    public bool IsLogOn = false;

    /// <summary>The host for servers without their own entry in "domains.json". "localhost" or empty: the server inside the program.</summary>
    public string Server = "localhost";

    /// <summary>Overrides for the game's remote parameters, by name.</summary>
    public Dictionary<string, string> Parameters = [];

#if DEBUG
    public bool HasTools => true;
#else
    public bool HasTools => IsDebug;
#endif

    /// <summary>Creates the file with default values if it doesn't exist, so that players can find and edit it.</summary>
    public static Settings Read()
    {
        var file = new StoredRecord<Settings>(FileName);
        if (!Files.Exists(FileName))
            file.Save();
        return file.Value;
    }
}
