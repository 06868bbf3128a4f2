using Brevonet;

namespace Ternalis;

/// <summary>Rank lists, their rewards, and the names shown in them. No scores are sent to the server; only its addresses are registered.</summary>
public sealed class RankControl : ControlBase<RankControl>
{
    private const int SendId = 8101;
    private const int GetId = 8102;
    private const int LettersOfId = 5;
    private const int LongestName = 10;
    private const string Robot = "ROBOT";

    // Reaching a place again pays more, up to the third time.
    private const int LastStage = 3;

    private static RankModel Ranks => Models.Get<RankModel>();

    public override void OnInit()
    {
        Register(SendId, "mini-toplist/knock", sendRankDataResponse);
        Register(GetId, "mini-toplist/query", getRankDataResponse);
    }

    public override void OnDispose()
    {
        HttpNetAcion.RemoveResponseActcion(SendId, sendRankDataResponse);
        HttpNetAcion.RemoveResponseActcion(GetId, getRankDataResponse);
    }

    public GetRankResponseData GetRankData(bool isWeek) => isWeek ? Ranks.WEEKLYRankResponseData : Ranks.RankRsponseData;

    public string SetCountDown() => TimeUtil.TheWeeklyCountDown();

    public string GetSelfNickName() => NameOf(Ranks.DeviceId);

    public string GetNickName(RankStruct entry)
    {
        var (uid, nick) = (entry.ext.uid, entry.ext.nick);
        if (!string.IsNullOrEmpty(uid) && !uid.StartsWith(Robot, StringComparison.Ordinal))
            return NameOf(uid);
        // Robots have text keys as names.
        var name = Texts.Get(nick) is { Length: > 0 } text ? text : nick;
        return name.Length > LongestName ? name[..LongestName] + "..." : name;
    }

    public List<PropData>? GetRankAwardData(int place, bool take)
    {
        if (Player.GetRankRecord() is null || Player.GetRankRecord()!.Count < Ranks.RankAwardData.Count)
            Player.InitRankAwardRecord();
        var stages = Player.GetRankRecord()!;
        if (place <= 0 || place > stages.Count || !Ranks.RankAwardData.TryGetValue(place, out var awards))
            return null;
        var next = Math.Min(stages[place - 1] + 1, LastStage);
        if (take)
            Player.SetRankRecord(place, next);
        return awards.GetValueOrDefault(next);
    }

    public void setRankDataRequest() { }

    public void getRankDataRequest(int count) { }

    public void getWeekRankDataRequest(int count) { }

    public void getLastWeekRankDataRequest() { }

    public void CheckRankData(params object[] args) { }

    public void sendRankDataResponse(string text) { }

    public void getRankDataResponse(string text) { }

    private static void Register(int id, string path, Action<string> answer)
    {
        // Addresses stay registered when the player returns to the menu of games and starts this one again.
        if (HttpUrl.GetUrl(id) is null)
            HttpUrl.AddUrl(id, ServerConst.GetServersRootURL() + path, false);
        HttpNetAcion.SetResponseActcion(id, answer);
    }

    private static string NameOf(string id) => "User" + id[Math.Max(0, id.Length - LettersOfId)..];
}
