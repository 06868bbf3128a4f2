using Brevonet;
using Diorama.Storage;

namespace Ternalis.Desktop.Machine;

/// <summary>Settings that players and developers can edit in "Services/settings.json" in the user folder.</summary>
internal sealed class Settings
{
    private const string FileName = "Services/settings.json";

    public bool Interstitials = false; // short breaks between levels, in place of ads
    public bool IsDebug = false; // enables the developers' tools; debug builds always have them
    public bool FeedAds = false; // pictures of toys in the advertising spaces of lists
    public string DomainTable = ""; // https address of a table of test servers; default: "domains.json" in the same folder, for test builds
    public bool IsLogOn = false; // a detailed log
    public string Server = "localhost"; // for servers without a host in "domains.json"; "localhost" or empty: inside the program
    public Dictionary<string, string> Parameters = []; // overrides for the game's remote parameters, by name

#if DEBUG
    public bool HasTools => true;
#else
    public bool HasTools => IsDebug;
#endif

    public static Settings Read()
    {
        var file = new StoredRecord<Settings>(FileName);
        if (!Files.Exists(FileName))
            file.Save(); // so that players can find and edit it
        return file.Value;
    }
}
