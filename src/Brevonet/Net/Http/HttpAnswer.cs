/*
 * Turns the outcome of a web request into a handler call, an error message and a report, for
 * HttpManager and the transmitters alike. Read sorts outcomes into three: no usable answer goes to
 * Fail and reaches no handler, a refusal goes to Refuse and then to the handler, and a success
 * goes straight to the handler.
 */
using System.Text;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Brevonet;

internal static class HttpAnswer
{
    /// <summary>
    /// Reported when there is no usable server code, both for failed requests and for unreadable
    /// answers.
    /// </summary>
    private const int TransportError = -9999;

    public static void Read(BrevonetEventArgs args, string sender, Action<int, string> handle)
    {
        switch (args)
        {
            case WebRequestFailureEventArgs failure:
                Fail(failure, failure.ErrorMessage, sender);
                break;
            // A success whose user data isn't an int matches no case and is ignored, as there is
            // no id to find a handler with.
            case WebRequestSuccessEventArgs { UserData: int id } success:
                var text = TextOf(success);
                CLog.NetLog($"{sender}{(sender.Length > 0 ? "：" : "")}[{NameOf(id)}]收到服务器响应:[{text.Length}]");
                // Only the shared part is read here, and its HasData is true. An answer with code
                // 0 but no data therefore passes, and the handler's own typed Read turns it into
                // NoCode.
                var reply = IResponseData.Read<IResponseData>(text);
                if (reply.code == IResponseData.NoCode)
                {
                    Fail(success, "The answer can't be read.", sender);
                    break;
                }
                if (reply.code != 0)
                    Refuse(id, reply, sender);
                handle(id, text); // refusals as well
                break;
        }
    }

    // True if there is no readable answer.
    public static bool IsMissing(BrevonetEventArgs args) =>
        args is not WebRequestSuccessEventArgs success || IResponseData.Read<IResponseData>(TextOf(success)).code == IResponseData.NoCode;

    /// <summary>
    /// Bytes that aren't valid UTF-8 become replacement characters instead of throwing.
    /// </summary>
    private static string TextOf(WebRequestSuccessEventArgs success) => Encoding.UTF8.GetString(success.GetWebResponseBytes());

    /// <summary>
    /// An id without an enum name is written as its number, so 500 gives "500".
    /// </summary>
    private static string NameOf(int id) => $"{(HttpProtocolType)id}";

    private static void Fail(WebRequestBaseEventArgs args, string error, string sender)
    {
        MsgDispatcher.SendMessage(GlobalEventType.HttpWebRequestError, error, args.WebRequestUri);
        Report(TransportError, error);
        CLog.Warning($"NetHtpp:{sender}协议号{(args.UserData is int id ? NameOf(id) : "")} 请求错误:{error} Url={args.WebRequestUri}");
    }

    private static void Refuse(int id, IResponseData reply, string sender)
    {
        MsgDispatcher.SendMessage(GlobalEventType.HttpServerErrorCode, reply.code, reply.msg ?? "");
        CLog.Warning($"NetHtpp:{sender}错误的响应：协议ID[{NameOf(id)}]Code:{reply.code} Msg:{reply.msg}");
        Report(reply.code, NameOf(id));
    }

    /// <summary>
    /// The login_uid field carries the error text from Fail or the protocol name from Refuse, not a
    /// user id.
    /// </summary>
    private static void Report(int code, string what)
    {
        var report = ReportManager.Instance.GetNewReportJsonData<login_nethttperror>();
        (report.login_errorcode, report.login_uid) = (code, what);
        ReportManager.Instance.NewReport_login_nethttperror(report);
    }
}
