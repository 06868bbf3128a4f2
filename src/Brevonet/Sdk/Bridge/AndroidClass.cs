using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>
/// The device's own services, called by the names of their methods. Whoever runs the game answers those that his device has;
/// the others do nothing and give an empty text, 0 or false. On the host of another platform its <see cref="ISDK"/> answers instead.
/// </summary>
public static class AndroidClass
{
    private static readonly PerSession<Dictionary<(string Method, Type Signature), Delegate>> Answers =
        new(() => new Dictionary<(string, Type), Delegate>());

    /// <summary>The operations of the other platform's SDK, as they are needed.</summary>
    private static readonly PerSession<Dictionary<(string Method, Type Signature), Delegate?>> Others =
        new(() => new Dictionary<(string, Type), Delegate?>());

    // On a phone the services were spread over these classes. Now one has them all.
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

    /// <summary>A method may have several answers, one for each list of arguments.</summary>
    public static void Answer<T>(string method, T answer) where T : Delegate => Answers.Value[(method, typeof(T))] = answer;

    internal static T? Find<T>(string method) where T : Delegate =>
        AppSetting.IsIgnoreSDK ? null
        : AppSetting.IsXYXNativeMode && VyrSDKManager.Instance.OtherPlatformSdk is { } other ? (T?)FindIn(other, method, typeof(T))
        : (T?)Answers.Value.GetValueOrDefault((method, typeof(T)));

    /// <summary>Another SDK answers from now on.</summary>
    internal static void Forget() => Others.Value.Clear();

    /// <summary>An operation bears the method's name, with a capital.</summary>
    private static Delegate? FindIn(ISDK other, string method, Type signature)
    {
        if (Others.Value.TryGetValue((method, signature), out var known))
            return known;
        var wanted = signature.GetMethod("Invoke")!;
        var operation = typeof(ISDK).GetMethod($"{char.ToUpperInvariant(method[0])}{method[1..]}", [.. wanted.GetParameters().Select(parameter => parameter.ParameterType)]);
        return Others.Value[(method, signature)] = operation?.ReturnType == wanted.ReturnType ? operation.CreateDelegate(signature, other) : null;
    }
}
