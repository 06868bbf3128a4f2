using System.Text;
using Brevonet;

namespace VyrSDK;

/// <summary>Calls the device's services for a manager and notes each call under the manager's tag. Without a tag it notes nothing.</summary>
internal sealed class NativeCalls(LogTAG? tag)
{
    /// <summary>What these give tells who the player is, or what he has copied.</summary>
    private static readonly HashSet<string> SecretAnswers =
        ["getDeviceId", "getUUID", "getAndroidId", "getIMEI", "getIMSI", "getLocalMacAddress", "getClipboardMsg", "loginGetCurrentUserInfo", "serverLoginGetUserInfoStatic"];

    private bool IsNoted => tag is { } written && CLog.IsWritten(written);

    public void Tell(string method)
    {
        var answer = AndroidClass.Find<Action>(method);
        answer?.Invoke();
        if (IsNoted)
            Note(method, answer, []);
    }

    public void Tell<T>(string method, T value)
    {
        var answer = AndroidClass.Find<Action<T>>(method);
        answer?.Invoke(value);
        if (IsNoted)
            Note(method, answer, [value]);
    }

    public void Tell<T1, T2>(string method, T1 first, T2 second)
    {
        var answer = AndroidClass.Find<Action<T1, T2>>(method);
        answer?.Invoke(first, second);
        if (IsNoted)
            Note(method, answer, [first, second]);
    }

    public void Tell<T1, T2, T3>(string method, T1 first, T2 second, T3 third)
    {
        var answer = AndroidClass.Find<Action<T1, T2, T3>>(method);
        answer?.Invoke(first, second, third);
        if (IsNoted)
            Note(method, answer, [first, second, third]);
    }

    public TResult Ask<TResult>(string method)
    {
        var answer = AndroidClass.Find<Func<TResult>>(method);
        var result = answer is null ? Nothing<TResult>() : answer();
        if (IsNoted)
            Note(method, answer, [], result);
        return result;
    }

    public TResult Ask<T, TResult>(string method, T value)
    {
        var answer = AndroidClass.Find<Func<T, TResult>>(method);
        var result = answer is null ? Nothing<TResult>() : answer(value);
        if (IsNoted)
            Note(method, answer, [value], result);
        return result;
    }

    public TResult Ask<T1, T2, TResult>(string method, T1 first, T2 second)
    {
        var answer = AndroidClass.Find<Func<T1, T2, TResult>>(method);
        var result = answer is null ? Nothing<TResult>() : answer(first, second);
        if (IsNoted)
            Note(method, answer, [first, second], result);
        return result;
    }

    public TResult Ask<T1, T2, T3, TResult>(string method, T1 first, T2 second, T3 third)
    {
        var answer = AndroidClass.Find<Func<T1, T2, T3, TResult>>(method);
        var result = answer is null ? Nothing<TResult>() : answer(first, second, third);
        if (IsNoted)
            Note(method, answer, [first, second, third], result);
        return result;
    }

    /// <summary>Callers expect a text even where there is none.</summary>
    private static TResult Nothing<TResult>() => typeof(TResult) == typeof(string) ? (TResult)(object)"" : default!;

    private void Note(string method, Delegate? answer, ReadOnlySpan<object?> values) =>
        CLog.Log(tag!.Value, $"调用安卓{method}: {Describe(answer, values)}");

    private void Note(string method, Delegate? answer, ReadOnlySpan<object?> values, object? result) =>
        CLog.Log(tag!.Value, $"调用安卓{method}:: {Describe(answer, values)} 返回值为：[{(SecretAnswers.Contains(method) ? Secrets.Mask : result)}]");

    /// <summary>The arguments under the names that the answer gives them.</summary>
    private static string Describe(Delegate? answer, ReadOnlySpan<object?> values)
    {
        var names = answer?.Method.GetParameters();
        var text = new StringBuilder();
        for (var i = 0; i < values.Length; i++)
        {
            var name = names?[i].Name ?? "";
            text.Append($"{name}[{(Secrets.IsSecret(name) ? Secrets.Mask : Secrets.Hide($"{values[i]}"))}]");
        }
        return text.ToString();
    }
}
