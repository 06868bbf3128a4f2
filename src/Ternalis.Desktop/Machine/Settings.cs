using Brevonet;
using Diorama.Storage;

namespace Ternalis.Desktop.Machine;

/// <summary>What a player or developer may change by hand, in "Services/settings.json" beside his progress.</summary>
internal sealed class Settings
{
    private const string FileName = "Services/settings.json";

    /// <summary>Short breaks between levels, as advertising makes them.</summary>
    public bool Interstitials = false;

    /// <summary>A test build, with the developers' tools. Debug builds always are.</summary>
    public bool IsDebug = false;

    /// <summary>Pictures of toys where lists have room for advertising.</summary>
    public bool FeedAds = false;

    /// <summary>The https address of a table of test servers. Without it a test build reads "domains.json" beside this file.</summary>
    public string DomainTable = "";

    /// <summary>Writes in detail what happens.</summary>
    public bool IsLogOn = false;

    /// <summary>The host of the servers that have none of their own in "domains.json". "localhost" or none: they answer inside the program.</summary>
    public string Server = "localhost";

    /// <summary>Replace values and tables of the game, by their names.</summary>
    public Dictionary<string, string> Parameters = [];

#if DEBUG
    public bool HasTools => true;
#else
    public bool HasTools => IsDebug;
#endif

    /// <summary>Leaves a file to be found and changed where there is none yet.</summary>
    public static Settings Read()
    {
        var file = new StoredRecord<Settings>(FileName);
        if (!Files.Exists(FileName))
            file.Save();
        return file.Value;
    }
}
