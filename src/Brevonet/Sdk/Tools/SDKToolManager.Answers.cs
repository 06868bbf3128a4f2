/*
 * Receives the device's answers and passes them on, either to the callback stored with the request
 * or to an event such as VerifyCdk. ReceiveAnswers registers the handlers and has to run before
 * answers can arrive. The handlers read the text with Util.DataParse, except the third-party text
 * check, which uses JsonSerializer and catches its errors. Stored callbacks aren't cleared after
 * use, so a further answer calls the same one again.
 */
using System.Text.Json;
using Brevonet;
using Diorama;

namespace VyrSDK;

public sealed partial class SDKToolManager
{
    private const int Success = 1;
    /// <summary>
    /// Tells only that the check took place; whether the text is accepted depends on levelFlag as
    /// well.
    /// </summary>
    private const string Harmless = "200";

    /// <summary>
    /// The result classes have public fields, which the serializer skips by default. Without
    /// IncludeFields they would keep their initial values, and no text would ever be accepted.
    /// </summary>
    private static readonly JsonSerializerOptions Strict = new() { IncludeFields = true };

    public void createQRcodeCallback(string data) => _afterQrCode?.Invoke(data); // the picture's path

    public void checkSensitiveWordCallback(string data)
    {
        CLog.SDKLog($"敏感词：{data}");
        _afterWord?.Invoke(Util.DataParse(data)["word"]);
    }

    public void checkThirdSensitiveInfoCallback(string data)
    {
        CLog.SDKLog($"checkThirdSensitiveInfoCallback回调：{data}");
        var answer = new CheckSensitiveReult();
        try
        {
            // The answer is JSON inside JSON: "result" is a string that has to be parsed again. An
            // inner code of "200" with levelFlag true gives IsOk = true; the same code with
            // levelFlag false gives false.
            var result = JsonSerializer.Deserialize<Dictionary<string, string>>(data)!["result"];
            var check = JsonSerializer.Deserialize<ThirdSensitiveCheckResult>(result, Strict)!;
            answer.IsOk = check.code == Harmless && check.data.levelFlag;
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or NullReferenceException or ArgumentNullException)
        {
            Log.Warn($"解析checkThirdSensitiveInfoCallback回调数据异常：{error.Message}");
        }
        // Also runs after a parsing error, with IsOk still false, so the waiting caller gets an
        // answer and the text counts as not accepted.
        _afterRiskCheck?.Invoke(answer);
    }

    public void showPhotoCameraAuthorizationCallback(string data)
    {
        var payload = Util.DataParse(data);
        Log.Info($"解析相机/相册权限申请回调：videoFlag[{payload["type"]}] result[{payload["result"]}] ");
        _afterCamera?.Invoke(payload.Number("type"), payload.Number("result"));
    }

    public void serverFileSelectorCallBack(string data)
    {
        CLog.SDKLog($"serverFileSelectorCallBack：{data}");
        _afterFile?.Invoke(Util.DataParse(data)["path"]);
    }

    public void redeemGetAllInfoCallback(string data)
    {
        CLog.SDKLog($"CDK活动相关信息回调：{data}");
        var payload = Util.DataParse(data);
        var code = payload.Number("code");
        // The list is text inside "msg" and is read only on success. A failure code is raised with
        // null activities, while a successful answer with an unreadable list is only logged and
        // raises nothing.
        var activities = code == Success ? Util.DataParses(payload["msg"])?.ConvertAll(row => new CDKActivity { id = row.Number("id"), name = row["name"] }) : null;
        if (code == Success && activities is null)
            Log.Info($"解析CDK活动信息错误====={data}");
        else
            Guard.Raise(CDKActivityInfo, code, activities);
    }

    public void redeemGetCodeCallback(string data)
    {
        CLog.SDKLog($"生成CDK回调：{data}");
        var payload = Util.DataParse(data);
        Guard.Raise(GenerateCdk, payload.Number("code"), payload["msg"]);
    }

    public void redeemVerifyCodeCallback(string data)
    {
        CLog.SDKLog($"校验CDK回调：{data}");
        var payload = Util.DataParse(data);
        var code = payload.Number("code");
        // Other codes don't parse "msg" as a gift code, so listeners must expect null with them.
        Guard.Raise(VerifyCdk, code, code == Success ? CDKInfo.From(Util.DataParse(payload["msg"])) : null);
    }

    public void redeemOffCodeCallback(string data)
    {
        CLog.SDKLog($"核销CDK回调：{data}");
        var payload = Util.DataParse(data);
        Guard.Raise(OffCodeCdk, payload.Number("code"), payload["msg"]);
    }

    /// <summary>
    /// A new handler receives nothing until it is added here.
    /// </summary>
    private void ReceiveAnswers()
    {
        SDKMessage.Receive(createQRcodeCallback);
        SDKMessage.Receive(checkSensitiveWordCallback);
        SDKMessage.Receive(checkThirdSensitiveInfoCallback);
        SDKMessage.Receive(showPhotoCameraAuthorizationCallback);
        SDKMessage.Receive(serverFileSelectorCallBack);
        SDKMessage.Receive(redeemGetAllInfoCallback);
        SDKMessage.Receive(redeemGetCodeCallback);
        SDKMessage.Receive(redeemVerifyCodeCallback);
        SDKMessage.Receive(redeemOffCodeCallback);
        SDKMessage.Receive(checkTestModeCallback);
    }
}
