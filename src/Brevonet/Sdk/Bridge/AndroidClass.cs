using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>Calls the device's services by name. Those for which the program has registered no answer do nothing and return "", 0 or false.</summary>
public static class AndroidClass
{
    private static readonly PerSession<Dictionary<(string Method, Type Signature), Delegate>> Answers =
        new(() => new Dictionary<(string, Type), Delegate>());

    // Methods of the other platform's SDK, looked up on first use.
    private static readonly PerSession<Dictionary<(string Method, Type Signature), Delegate?>> Others =
        new(() => new Dictionary<(string, Type), Delegate?>());

    // On phones the services are spread over these classes; here a single one answers for all.
    public static string GameCommonActHelper_javaClass => "com.common.game.GameActHelper";
    public static string AdsManagerTemplate => GameCommonActHelper_javaClass;
    public static string AdsManager => GameCommonActHelper_javaClass;
    public static string FeedAdsViewHelper => GameCommonActHelper_javaClass;
    public static string FeedAdsGameHelper => GameCommonActHelper_javaClass;
    public static string GameActHelper => GameCommonActHelper_javaClass;
    public static string BaseActivityHelper => GameCommonActHelper_javaClass;
    public static string UserAppHelper => GameCommonActHelper_javaClass;
    public static string ShareHelper => GameCommonActHelper_javaClass;
    public static string PayManagerTemplate => GameCommonActHelper_javaClass;

    public static void Answer<T>(string method, T answer) where T : Delegate => Answers.Value[(method, typeof(T))] = answer;

    internal static T? Find<T>(string method) where T : Delegate =>
        AppSetting.IsIgnoreSDK ? null
        : AppSetting.IsXYXNativeMode && VyrSDKManager.Instance.OtherPlatformSdk is { } other ? (T?)FindIn(other, method, typeof(T))
        : (T?)FindAnswer(method, typeof(T));

    internal static void Forget() => Others.Value.Clear();

    private static Delegate? FindAnswer(string method, Type signature)
    {
        if (Answers.Value.TryGetValue((method, signature), out var answer))
            return answer;
        foreach (var (name, other) in Answers.Value.Keys)
            if (name == method)
                CLog.Error($"'{method}' is called as {signature}, but answered as {other}.");
        return null;
    }

    // The SDK's method has the same name with a capital letter.
    private static Delegate? FindIn(ISDK other, string method, Type signature)
    {
        if (Others.Value.TryGetValue((method, signature), out var known))
            return known;
        var wanted = signature.GetMethod("Invoke")!;
        var operation = typeof(ISDK).GetMethod($"{char.ToUpperInvariant(method[0])}{method[1..]}", [.. wanted.GetParameters().Select(parameter => parameter.ParameterType)]);
        return Others.Value[(method, signature)] = operation?.ReturnType == wanted.ReturnType ? operation.CreateDelegate(signature, other) : null;
    }
}
