/*
 * Registers local answers under the names of the phone's calls, so that none of these requests
 * leaves the program. Simple queries return their value straight from the lambda. Requests that
 * expect a later reply go through Send, which packs named members into one JSON object and hands
 * it to SDKMessage under the callback's name. RefuseCode is the shared reply for the four gift
 * code requests.
 */
using System.Text.Json.Nodes;
using VyrSDK;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Machine;

/// <summary>Requests that a phone sends to remote services. On a desktop every text is accepted, and there are no gift codes.</summary>
internal static class RequestAnswers
{
    private const int Allowed = 1;

    public static void Add()
    {
        // The two lambdas below capture this one variable, so a value that is set is returned by
        // the next get. It starts as an empty JSON object and is not stored on disk.
        var intent = "{}";
        Answer("getGlobeIntent", () => intent);
        Answer("setGlobeIntent", (string value) => { intent = value; });
        Answer("getEffectsVolume", () => 1f);
        Answer("checkTestModeStatic", () => Send("checkTestModeCallback", ("code", 0)));

        Answer("createQRcodeAsyncStatic", (string content, int widthPix, int heightPix, int padding) => SDKMessage.Send("createQRcodeCallback"));
        Answer("checkSensitiveWord", (string content) => content);
        Answer("checkSensitiveWordByUrlStatic", (string value) => Send("checkSensitiveWordCallback", ("word", value)));
        // The result is JSON text inside a string member, so Send escapes it and the receiver has
        // to parse it a second time.
        Answer("checkThirdSensitiveInfoStatic", (int etype, string checkInfo, string scenestr) =>
            Send("checkThirdSensitiveInfoCallback", ("result", """{"code":"200","msg":"","data":{"riskDescription":"","requestId":"","levelFlag":true}}""")));

        Answer("getPhotoCameraAuthorizationStateStatic", (int ptype) => Allowed);
        Answer("showPhotoCameraAuthorizationStatic", (int ptype) => Send("showPhotoCameraAuthorizationCallback", ("type", ptype), ("result", Allowed)));
        Answer("fileSelectorStatic", (string fileFormat) => Send("serverFileSelectorCallBack", ("path", "")));

        Answer("redeemGetAllInfoStatic", () => RefuseCode("redeemGetAllInfoCallback"));
        Answer("redeemGetCodeStatic", (string InfoId) => RefuseCode("redeemGetCodeCallback"));
        Answer("redeemVerifyCodeStatic", (string CdkCode) => RefuseCode("redeemVerifyCodeCallback"));
        Answer("redeemOffCodeStatic", (string InfoId, string CdkCode) => RefuseCode("redeemOffCodeCallback"));
    }

    /// <summary>
    /// The caller gets {"code":0,"msg":""}, whatever code or id it sent.
    /// </summary>
    private static void RefuseCode(string callback) => Send(callback, ("code", 0), ("msg", ""));

    /// <summary>
    /// Names must differ within one call, because JsonObject.Add throws on a duplicate. For example
    /// ("type", 2), ("result", 1) becomes {"type":2,"result":1}.
    /// </summary>
    private static void Send(string callback, params ReadOnlySpan<(string Name, JsonNode Value)> members)
    {
        var answer = new JsonObject();
        foreach (var (name, value) in members)
            answer.Add(name, value);
        SDKMessage.Send(callback, answer.ToJsonString());
    }
}
