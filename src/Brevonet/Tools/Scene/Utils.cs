/*
 * Helpers for nodes, random numbers, conversion and logging. The node helpers mostly accept null
 * and then do nothing or return null, so callers can chain them without tests. Conversions and
 * LogForMat use the invariant culture, so the player's locale doesn't change how numbers are read
 * or written.
 */
using System.Globalization;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

public static class Utils
{
    /// <summary>
    /// Looks at the first touch only; without touches it is false.
    /// </summary>
    public static bool IsClickOnUI() => Input.Touches is [var touch, ..] && (touch.OverUi || touch.BeganOverUi); // an element keeps its touch

    public static void ResetShader(object? loaded) { } // materials include their shaders

    public static void ClearChild(Node? node) => node?.DestroyChildren();

    public static Node? Child(Node? node, string path) => node?.Child(path);

    /// <summary>
    /// The path starts at the node's parent, so a sibling is reached by its name alone.
    /// </summary>
    public static Node? Peer(Node? node, string path) => node?.Parent?.Child(path);

    public static T? FindInParents<T>(Node? node) where T : class => node?.GetAbove<T>();

    public static void SetParent(Node? parent, Node? child, bool reset)
    {
        if (parent is null || child is null)
            return;

        child.SetParent(parent);
        if (!reset)
            return;
        child.LocalPosition = default;
        child.LocalRotation = System.Numerics.Quaternion.Identity;
        child.LocalScale = System.Numerics.Vector3.One;
        // The layer is taken over only with reset, like the transformation.
        child.Layer = parent.Layer;
    }

    public static Node NewSceneObject(Node? parent, string name) => new(name, parent);

    public static Node? AddChildByGUI(Node? parent, Node? template)
    {
        var copy = template?.Copy();
        // Without a template the copy is null, and SetParent returns at once.
        SetParent(parent, copy, reset: true);
        return copy;
    }

    public static int Random(int min, int max) => Rng.Game.Next(min, max); // without max, unlike RandomHelper.Random

    public static float Random(float min, float max) => Rng.Game.Next(min, max);

    /// <summary>
    /// Draws until a number is not taken: with min 1, max 4 and 1 and 3 taken, only 2 can come out.
    /// Without a collection the first draw counts.
    /// </summary>
    public static int RandomId(int min, int max, ICollection<int>? taken)
    {
        int id;
        do
            id = Random(min, max);
        while (taken?.Contains(id) == true); // the range must contain a free number
        return id;
    }

    /// <summary>
    /// Null gives 0, and halves go to the even number, so 2.5 gives 2. Text must hold a whole
    /// number, or the conversion throws.
    /// </summary>
    public static int Int(object value) => Convert.ToInt32(value, CultureInfo.InvariantCulture);

    public static long Long(object value) => Convert.ToInt64(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// Rounds to two decimals: 1.239 gives 1.24.
    /// </summary>
    public static float Float(object value) => (float)Math.Round(Convert.ToSingle(value, CultureInfo.InvariantCulture), 2);

    /// <summary>
    /// The format is parsed even without values, so literal braces must be doubled.
    /// </summary>
    public static void LogForMat(string format, params object?[] texts) => CLog.DefaultLog(string.Format(CultureInfo.InvariantCulture, format, texts));

    /// <summary>
    /// Without an underscore the index is -1, the slice starts at 0, and the whole name comes back.
    /// </summary>
    public static string Uid(string name) => name[(name.LastIndexOf('_') + 1)..]; // "7" for "item_12_7"
}
