using System.Runtime.CompilerServices;
using System.Text;
using Brevonet;

namespace VyrSDK;

/// <summary>Calls the device's services and logs each call with the names of its arguments.</summary>
internal sealed class NativeCalls(LogTAG? tag, bool isOwnNoted = false, bool isCallNoted = true)
{
    // Methods whose results identify the player or contain the clipboard. They are not logged.
    private static readonly HashSet<string> SecretAnswers =
        ["getDeviceId", "getUUID", "getAndroidId", "getIMEI", "getIMSI", "getLocalMacAddress", "getIDFA", "getClipboardMsg", "loginGetCurrentUserInfo", "serverLoginGetUserInfoStatic"];

    private bool IsNoted => tag is { } written && CLog.IsWritten(written);

    public void Tell(string method)
    {
        AndroidClass.Find<Action>(method)?.Invoke();
        if (IsNoted)
            Note(method);
    }

    // The names have the type object, so that a call with two strings isn't mistaken for one with a name.
    public void Tell<T>(string method, T value, [CallerArgumentExpression(nameof(value))] object? n1 = null)
    {
        AndroidClass.Find<Action<T>>(method)?.Invoke(value);
        if (IsNoted)
            Note(method, (n1, value));
    }

    public void Tell<T1, T2>(string method, T1 first, T2 second,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null)
    {
        AndroidClass.Find<Action<T1, T2>>(method)?.Invoke(first, second);
        if (IsNoted)
            Note(method, (n1, first), (n2, second));
    }

    public void Tell<T1, T2, T3>(string method, T1 first, T2 second, T3 third,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null)
    {
        AndroidClass.Find<Action<T1, T2, T3>>(method)?.Invoke(first, second, third);
        if (IsNoted)
            Note(method, (n1, first), (n2, second), (n3, third));
    }

    public void Tell<T1, T2, T3, T4>(string method, T1 first, T2 second, T3 third, T4 fourth,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null,
        [CallerArgumentExpression(nameof(fourth))] object? n4 = null)
    {
        AndroidClass.Find<Action<T1, T2, T3, T4>>(method)?.Invoke(first, second, third, fourth);
        if (IsNoted)
            Note(method, (n1, first), (n2, second), (n3, third), (n4, fourth));
    }

    public void Tell<T1, T2, T3, T4, T5, T6>(string method, T1 first, T2 second, T3 third, T4 fourth, T5 fifth, T6 sixth,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null,
        [CallerArgumentExpression(nameof(fourth))] object? n4 = null,
        [CallerArgumentExpression(nameof(fifth))] object? n5 = null,
        [CallerArgumentExpression(nameof(sixth))] object? n6 = null)
    {
        AndroidClass.Find<Action<T1, T2, T3, T4, T5, T6>>(method)?.Invoke(first, second, third, fourth, fifth, sixth);
        if (IsNoted)
            Note(method, (n1, first), (n2, second), (n3, third), (n4, fourth), (n5, fifth), (n6, sixth));
    }

    public TResult Ask<TResult>(string method)
    {
        var result = OrEmpty(AndroidClass.Find<Func<TResult>>(method) is { } answer ? answer() : default);
        if (IsNoted)
            NoteAnswer(method, result);
        return result;
    }

    public TResult Ask<T, TResult>(string method, T value, [CallerArgumentExpression(nameof(value))] object? n1 = null)
    {
        var result = OrEmpty(AndroidClass.Find<Func<T, TResult>>(method) is { } answer ? answer(value) : default);
        if (IsNoted)
            NoteAnswer(method, result, (n1, value));
        return result;
    }

    public TResult Ask<T1, T2, TResult>(string method, T1 first, T2 second,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null)
    {
        var result = OrEmpty(AndroidClass.Find<Func<T1, T2, TResult>>(method) is { } answer ? answer(first, second) : default);
        if (IsNoted)
            NoteAnswer(method, result, (n1, first), (n2, second));
        return result;
    }

    public TResult Ask<T1, T2, T3, TResult>(string method, T1 first, T2 second, T3 third,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null)
    {
        var result = OrEmpty(AndroidClass.Find<Func<T1, T2, T3, TResult>>(method) is { } answer ? answer(first, second, third) : default);
        if (IsNoted)
            NoteAnswer(method, result, (n1, first), (n2, second), (n3, third));
        return result;
    }

    public TResult Ask<T1, T2, T3, T4, TResult>(string method, T1 first, T2 second, T3 third, T4 fourth,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null,
        [CallerArgumentExpression(nameof(fourth))] object? n4 = null)
    {
        var result = OrEmpty(AndroidClass.Find<Func<T1, T2, T3, T4, TResult>>(method) is { } answer ? answer(first, second, third, fourth) : default);
        if (IsNoted)
            NoteAnswer(method, result, (n1, first), (n2, second), (n3, third), (n4, fourth));
        return result;
    }

    public TResult Ask<T1, T2, T3, T4, T5, TResult>(string method, T1 first, T2 second, T3 third, T4 fourth, T5 fifth,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null,
        [CallerArgumentExpression(nameof(fourth))] object? n4 = null,
        [CallerArgumentExpression(nameof(fifth))] object? n5 = null)
    {
        var result = OrEmpty(AndroidClass.Find<Func<T1, T2, T3, T4, T5, TResult>>(method) is { } answer ? answer(first, second, third, fourth, fifth) : default);
        if (IsNoted)
            NoteAnswer(method, result, (n1, first), (n2, second), (n3, third), (n4, fourth), (n5, fifth));
        return result;
    }

    public TResult Ask<T1, T2, T3, T4, T5, T6, T7, T8, TResult>(string method, T1 first, T2 second, T3 third, T4 fourth, T5 fifth, T6 sixth, T7 seventh, T8 eighth,
        [CallerArgumentExpression(nameof(first))] object? n1 = null,
        [CallerArgumentExpression(nameof(second))] object? n2 = null,
        [CallerArgumentExpression(nameof(third))] object? n3 = null,
        [CallerArgumentExpression(nameof(fourth))] object? n4 = null,
        [CallerArgumentExpression(nameof(fifth))] object? n5 = null,
        [CallerArgumentExpression(nameof(sixth))] object? n6 = null,
        [CallerArgumentExpression(nameof(seventh))] object? n7 = null,
        [CallerArgumentExpression(nameof(eighth))] object? n8 = null)
    {
        var result = OrEmpty(AndroidClass.Find<Func<T1, T2, T3, T4, T5, T6, T7, T8, TResult>>(method) is { } answer ? answer(first, second, third, fourth, fifth, sixth, seventh, eighth) : default);
        if (IsNoted)
            NoteAnswer(method, result, (n1, first), (n2, second), (n3, third), (n4, fourth), (n5, fifth), (n6, sixth), (n7, seventh), (n8, eighth));
        return result;
    }

    // Callers expect a string, never null.
    private static TResult OrEmpty<TResult>(TResult? result) => result ?? (typeof(TResult) == typeof(string) ? (TResult)(object)"" : default!);

    private void Note(string method, params ReadOnlySpan<(object? Name, object? Value)> arguments)
    {
        var text = Describe(arguments);
        if (isCallNoted && !AppSetting.IsIgnoreSDK) // not for functions that only the SDK of another platform has
            CLog.Log(tag!.Value, $"调用安卓{method}: {text}");
        if (isOwnNoted)
            CLog.Log(tag!.Value, $"调用代理层{method}:{text}");
    }

    private void NoteAnswer<TResult>(string method, TResult result, params ReadOnlySpan<(object? Name, object? Value)> arguments)
    {
        var text = Describe(arguments);
        object? shown = SecretAnswers.Contains(method) ? Secrets.Mask : result;
        if (isCallNoted && !AppSetting.IsIgnoreSDK)
            CLog.Log(tag!.Value, $"调用安卓{method}:: {text} 返回值为：[{shown}]");
        if (isOwnNoted)
            CLog.Log(tag!.Value, $"调用代理层{method}:{text} 结果为:[{shown}]");
    }

    private static string Describe(ReadOnlySpan<(object? Name, object? Value)> arguments)
    {
        var text = new StringBuilder();
        foreach (var (name, value) in arguments)
            text.Append($"{name}[{(Secrets.IsSecret($"{name}") ? Secrets.Mask : Secrets.Hide($"{value}"))}]");
        return text.ToString();
    }
}
