using Brevonet;
using Diorama;

namespace VyrSDK;

/// <summary>
/// The device's own services, called by the names of their methods. Whoever runs the game answers those that his device has;
/// the others do nothing and give an empty text, 0 or false.
/// </summary>
public static class AndroidClass
{
    private static readonly PerSession<Dictionary<(string Method, Type Signature), Delegate>> Answers =
        new(() => new Dictionary<(string, Type), Delegate>());

    /// <summary>A method may have several answers, one for each list of arguments.</summary>
    public static void Answer<T>(string method, T answer) where T : Delegate => Answers.Value[(method, typeof(T))] = answer;

    internal static T? Find<T>(string method) where T : Delegate =>
        AppSetting.IsIgnoreSDK ? null : (T?)Answers.Value.GetValueOrDefault((method, typeof(T)));
}
