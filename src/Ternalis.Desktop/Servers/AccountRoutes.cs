/*
 * Answers the account requests of the local server from a single stored record of players and
 * logins. A login ties a user id and channel to a player's Uid; the player holds the data and the
 * token digests. Apart from the time and the login itself, each route first passes through
 * PlayerOf, which turns the request's token into a player or refuses it. Handlers that change the
 * record save the whole file before they return.
 */
using System.Security.Cryptography;
using System.Text;
using Brevonet;
using Diorama;

namespace Ternalis.Desktop.Servers;

/// <summary>The account server: logins and the progress stored for them. It saves before it answers.</summary>
internal sealed class AccountRoutes
{
    private const int AccountTaken = 1101;

    // The most replaced tokens per login that are still recognised.
    private const int TokensKept = 5;

    private readonly StoredRecord<ServerRecord> _file = new("Services/server.json");

    private AccountRoutes() { }

    private ServerRecord Record => _file.Value;

    public static void Add(LocalServer server)
    {
        var accounts = new AccountRoutes();
        server.Add("/sys/nowTime", _ => new ServerTimeReply.Data { nowTime = Clock.Wall.ToUnixTimeMilliseconds() });
        server.Add("/auth/login", accounts.Login);
        // From here on the local Add below is used, not server.Add, so these handlers receive a
        // player whose token has been checked.
        Add("/data/private/version", Versions);
        Add("/data/private/update", accounts.Update);
        Add("/data/private/get", Get);
        Add("/data/visit/get", accounts.Visit);
        Add("/data/bind", (request, player) => accounts.Bind(request, player, isForced: false));
        Add("/auth/unsafe/bind", (request, player) => accounts.Bind(request, player, isForced: true));
        Add("/data/unreg", accounts.Unregister);
        Add("/data/user/ext", accounts.SetExt);
        Add("/data/user/uploaded", accounts.SetUploaded);
        Add("/data/attachment/get", (_, _) => new ResponseGetAttachement.Data());
        // A valid token is still required on these paths, because the player is looked up before
        // the null is returned.
        foreach (var path in new[] { "/data/private/getall", "/data/private/delete", "/data/public/update", "/data/public/get", "/data/public/delete", "/data/private/exists" })
            Add(path, (_, _) => null);

        void Add(string path, Func<ServerRequest, PlayerRecord, object?> answer) => server.Add(path, request => answer(request, accounts.PlayerOf(request)));
    }

    /// <summary>
    /// The record keeps only digests; the token itself goes out in the reply to a login. Stored and
    /// received tokens must both pass through here to compare equal.
    /// </summary>
    private static string Digest(string token) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(token)));

    private static DataVersionReply.Data Versions(ServerRequest request, PlayerRecord player) =>
        new() { version = Pick(player, request.Read<RequestList>().keys, data => data.Version) };

    private static PlayerDataReply.Data Get(ServerRequest request, PlayerRecord player)
    {
        var keys = request.Read<RequestList>().keys;
        return new() { data = Pick(player, keys, data => data.Text), version = Pick(player, keys, data => data.Version) };
    }

    /// <summary>
    /// Keys without data are left out, and a missing player gives an empty result. Distinct is
    /// needed because ToDictionary throws on a repeated key: asked for a, a and b with only a
    /// stored, it returns just a.
    /// </summary>
    private static Dictionary<string, T> Pick<T>(PlayerRecord? player, string[] keys, Func<DataRecord, T> value) =>
        keys.Distinct().Where(key => player?.Data.ContainsKey(key) == true).ToDictionary(key => key, key => value(player!.Data[key]));

    /// <summary>
    /// Tokens[0] is the current digest and the rest are replaced ones. This order lets the client
    /// tell a login elsewhere (TOKEN_Replaced) from an unknown token (TOKEN_INVALID) and a missing
    /// one (TOKEN_NO).
    /// </summary>
    private PlayerRecord PlayerOf(ServerRequest request)
    {
        if (request.Token.Length == 0)
            throw new Refusal(HttpErrorCode.TOKEN_NO, "");
        var digest = Digest(request.Token);
        var player = Record.Players.Find(player => player.Tokens.Contains(digest)) ?? throw new Refusal(HttpErrorCode.TOKEN_INVALID, "");
        if (player.Tokens[0] != digest)
            throw new Refusal(HttpErrorCode.TOKEN_Replaced, "");
        // Completes a Bind: the guest login it marked is deleted at the first request that
        // resolves to the moved player. The file is written only if something was removed.
        if (Record.Logins.RemoveAll(login => login.IsLeft && login.Uid == player.Uid) > 0)
            _file.Save();
        return player;
    }

    private object Login(ServerRequest request)
    {
        var asked = request.Read<RequestLogin>();
        if (string.IsNullOrEmpty(asked.userId))
            throw new Refusal(HttpErrorCode.TOKEN_INVALID, "");

        // A missing channel counts as "", here and in Register, so both forms find the same login.
        var login = Record.Logins.Find(login => login.UserId == asked.userId && login.Channel == (asked.channel ?? ""));
        // Logging in again with a guest login that Bind has marked cancels its removal.
        login?.IsLeft = false;
        // Without a login the Uid compared is null, which matches no player, so Register creates
        // one.
        var player = Record.Players.Find(player => player.Uid == login?.Uid) ?? Register(asked);
        var token = $"{Guid.NewGuid():N}";
        // The new digest must come first, as PlayerOf accepts only that one. Up to five older ones
        // follow: after seven logins the list holds tokens 7 to 2, and token 1 is now invalid
        // instead of replaced.
        player.Tokens = [Digest(token), .. player.Tokens.Take(TokensKept)];
        _file.Save();
        return new ResponseLoginInfo.Data
        {
            uid = player.Uid,
            isNewPlayer = login is null,
            isDataUploaded = player.IsDataUploaded,
            userId = asked.userId,
            token = token,
            userExt = player.Ext,
            openId = "",
            shortId = "",
            attachment = "",
            lobbyHost = "",
            param = "",
        };
    }

    // Random instead of consecutive, so that a folder named after an id never belongs to another player.
    private PlayerRecord Register(RequestLogin asked)
    {
        // The upper bound is exclusive, so an id has exactly ten digits.
        var player = new PlayerRecord { Uid = Random.Shared.NextInt64(1_000_000_000, 10_000_000_000) };
        Record.Players.Add(player);
        // Keeps user id and channel unique among the logins, even if an old login points to a
        // player that is gone. Saving is left to Login, which adds the token first.
        Record.Logins.RemoveAll(login => login.UserId == asked.userId && login.Channel == (asked.channel ?? ""));
        Record.Logins.Add(new LoginRecord { UserId = asked.userId!, Channel = asked.channel ?? "", Uid = player.Uid });
        return player;
    }

    private object Update(ServerRequest request, PlayerRecord player)
    {
        var datas = request.Read<RequestSendGameData>().Datas;
        // Each key counts its own versions: a new key gets 1, and one at version 3 gets 4. Stored
        // keys that are not in the request stay as they are.
        foreach (var (key, text) in datas)
            player.Data[key] = new DataRecord { Text = text, Version = (player.Data.GetValueOrDefault(key)?.Version ?? 0) + 1 };
        _file.Save();
        return new DataVersionReply.Data { version = Pick(player, [.. datas.Keys], data => data.Version) };
    }

    /// <summary>
    /// An unknown uid gives empty data, not a refusal. The caller's own player is not used; looking
    /// it up has checked the token.
    /// </summary>
    private object Visit(ServerRequest request, PlayerRecord player)
    {
        var asked = request.Read<RequestOtherList>();
        return new OtherPlayerDataReply.Data { uid = asked.uid, data = Pick(Record.Players.Find(other => other.Uid == asked.uid), asked.keys, data => data.Text) };
    }

    // Moves a guest's player, with progress and id, to an account.
    private object Bind(ServerRequest request, PlayerRecord player, bool isForced)
    {
        var asked = request.Read<CutoverLoginData>();
        var guest = Record.Logins.Find(login => login.UserId == asked.guestUserId && login.Uid == asked.guestUid);
        // The account's login must belong to the player of the token, so a caller can bind only an
        // account it is logged in to.
        var account = Record.Logins.Find(login => login.UserId == asked.userId && login.Uid == player.Uid);
        if (guest is null || account is null)
            throw new Refusal(HttpErrorCode.TOKEN_INVALID, "");
        // Refused before anything is changed, so the client can repeat the request on the forced
        // route.
        if (player.Data.Count > 0 && !isForced)
            throw new Refusal(AccountTaken, "");

        // The tokens move along with the account, so the client's current token leads to the
        // guest's player from now on. With the guest at Uid 10 and the account at 20, the
        // account's login then points to 10, and player 20 has no tokens.
        var tourist = Record.Players.Find(other => other.Uid == guest.Uid)!;
        (tourist.Tokens, player.Tokens) = (player.Tokens, []);
        account.Uid = tourist.Uid;
        if (player.Data.Count == 0) // otherwise its progress stays stored without a login
            Record.Players.Remove(player);
        // Only marked here; PlayerOf deletes it later. If the guest id is kept, both logins lead
        // to the same player.
        guest.IsLeft = !asked.keepGuestUserId;
        _file.Save();
        return new ResponseBind { uid = tourist.Uid, userId = asked.userId, token = request.Token };
    }

    /// <summary>
    /// The token digests vanish with the player, so a later request with the same token is refused
    /// as invalid.
    /// </summary>
    private object Unregister(ServerRequest request, PlayerRecord player)
    {
        Record.Logins.RemoveAll(login => login.Uid == player.Uid);
        Record.Players.Remove(player);
        _file.Save();
        return new LoginOutReply.Data { timeUnReg = Clock.Wall.ToUnixTimeMilliseconds(), uid = player.Uid, state = LoginOutReply.Deleted, userId = request.Read<LoginOutData>().userId };
    }

    private object? SetExt(ServerRequest request, PlayerRecord player)
    {
        player.Ext = request.Read<UploadUserExtData>().userExt ?? "";
        _file.Save();
        return null;
    }

    /// <summary>
    /// Login reports this flag to the client; nothing in this class sets it back to false.
    /// </summary>
    private object? SetUploaded(ServerRequest request, PlayerRecord player)
    {
        player.IsDataUploaded = true;
        _file.Save();
        return null;
    }

    private sealed class ResponseBind
    {
        public long uid;
        public string? userId;
        public string? token;
        public string param = "";
        public string lobbyHost = "";
    }
}
