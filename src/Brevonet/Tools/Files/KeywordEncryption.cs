using Diorama;

namespace Brevonet;

/// <summary>The names under which a build has packed its folders. Without this file, which is the usual case, names are unchanged.</summary>
public static class KeywordEncryption
{
    private static readonly PerSession<Dictionary<string, string>> Names = new(() => []);

    public static string GetValue(string name) => Names.Value.GetValueOrDefault(name, name);

    public static async Task LoadKeywords()
    {
        var path = $"{AppSetting.PlatformName}/{GameConst.KeywordEncryption}";
        if (await PackagedFile.Read(path) is not { } data)
            CLog.Log($"关键字：{path}");
        else
            Guard.Run(() => Add(FileManager.Instance.DecryptString(data)), GameConst.KeywordEncryption);
    }

    internal static void Add(string text)
    {
        foreach (var line in text.Split('\n')) // "plain|packed"; the first line for a name counts
            if (line.Split('|') is [var plain, var packed])
                Names.Value.TryAdd(plain, packed.Trim());
    }
}
