using Brevonet;

namespace Ternalis;

/// <summary>How players are called in rank lists and guilds.</summary>
public sealed class RankControl : ControlBase<RankControl>
{
    private const int LettersOfId = 5;

    public string GetSelfNickName() => NameOf(Models.Get<RankModel>().DeviceId);

    private static string NameOf(string id) => "User" + id[Math.Max(0, id.Length - LettersOfId)..];
}
