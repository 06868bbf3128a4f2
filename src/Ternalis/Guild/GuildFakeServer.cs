using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Brevonet;

namespace Ternalis;

/// <summary>Asks the guild server for news now and then, and answers what it is not asked.</summary>
public static class GuildFakeServer
{
    private const float PollEvery = 30;

    private static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static readonly PerGame<State> Now = new(() => new State());

    /// <summary>The days on which the star race of the last week pays. 0 is Sunday.</summary>
    public static int[] rewardDay { get; } = [1, 2];

    /// <summary>Comes once a frame while the player is in a guild.</summary>
    public static void Update(float elapsed, float realElapsed)
    {
        var state = Now.Value;
        state.SincePoll += elapsed;
        if (state.SincePoll >= PollEvery)
        {
            state.SincePoll = 0;
            if (CLog.IsShowLog)
                CLog.Log($"每30秒定时更新玩家公会信息+{Models.Get<GuildModel>().GetUserInfo()?.askHpTime}");
            GuildNetControl.I.UserGuildRequest();
            GuildNetControl.I.GuildOnlinePingRequest();
            // The game may run on into a new race.
            Models.Get<GuildModel>().ResetWeekData();
        }
        if (state.HasCheckedWeek || TimeUtil.severTime <= 0)
            return;
        CLog.Log("拿到了服务器时间开始发奖励");
        state.HasCheckedWeek = true;
        GuildNetControl.I.AutoUpdateRank();
    }

    /// <summary>Turns objects that were sent as texts back into objects. A text that is none stays as it is.</summary>
    public static string DataToJsonStr(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return "";
        // Nothing in it was sent as text, as is usual.
        if (text[0] == '{' && !text.Contains('\\') && !text.Contains("\"ext\""))
            return text;
        // Some senders escape the whole object once more.
        if (!text.Contains('{') || (FindObject(text) ?? FindObject($"\"{text}\"")) is not { } found)
            return text;
        using var result = new MemoryStream();
        using (var writer = new Utf8JsonWriter(result, Plain))
            Write(writer, found);
        return Encoding.UTF8.GetString(result.ToArray());
    }

    public static void RequestJoinGuild(string guildId, Action<bool> callback) => callback(true);

    public static void RequestHelpOther(Action<bool> callback) => callback(true);

    public static void RequestReveive(Action<bool> callback) => callback(true);

    public static void RequestHelpReg(Action<string> callback) => callback("");

    public static void RequestQuitGuild(string guildId, Action<bool> callback)
    {
        Now.Value.HasCheckedWeek = false;
        callback(true);
    }

    /// <summary>Null when the text holds no object, but for instance a name.</summary>
    internal static T? ReadExt<T>(string? ext) where T : class
    {
        var text = DataToJsonStr(ext);
        if (!text.StartsWith('{'))
            return null;
        try
        {
            return RowReader.Read<T>(text.AsMemory());
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static JsonElement? FindObject(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            var value = document.RootElement;
            return value.ValueKind switch
            {
                JsonValueKind.Object => value.Clone(),
                JsonValueKind.String when value.GetString()!.StartsWith('{') => FindObject(value.GetString()!),
                _ => null,
            };
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static void Write(Utf8JsonWriter writer, JsonElement value)
    {
        switch (value.ValueKind)
        {
            case JsonValueKind.Object:
                writer.WriteStartObject();
                foreach (var member in value.EnumerateObject())
                {
                    if (member.Name == "ext" && member.Value.ValueKind == JsonValueKind.String && member.Value.GetString()!.Length == 0)
                        continue;
                    writer.WritePropertyName(member.Name);
                    Write(writer, member.Value);
                }
                writer.WriteEndObject();
                break;
            case JsonValueKind.Array:
                writer.WriteStartArray();
                foreach (var item in value.EnumerateArray())
                    Write(writer, item);
                writer.WriteEndArray();
                break;
            case JsonValueKind.String when value.GetString()!.StartsWith('{') && FindObject(value.GetString()!) is { } nested:
                Write(writer, nested);
                break;
            default:
                value.WriteTo(writer);
                break;
        }
    }

    private sealed class State
    {
        public float SincePoll;
        public bool HasCheckedWeek;
    }
}
