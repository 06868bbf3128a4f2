using System.Globalization;
using Diorama;
using Diorama.Inputs;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Shortcuts for nodes, random numbers and conversions.</summary>
public static class Utils
{
    /// <summary>Whether the touch is over the interface or started there. A pressed element keeps the touch until its end.</summary>
    public static bool IsClickOnUI() => Input.Touches is [var touch, ..] && (touch.OverUi || touch.BeganOverUi);

    /// <summary>Does nothing, because materials include their shaders.</summary>
    public static void ResetShader(object? loaded) { }

    public static void ClearChild(Node? node) => node?.DestroyChildren();

    public static Node? Child(Node? node, string path) => node?.Child(path);

    public static Node? Peer(Node? node, string path) => node?.Parent?.Child(path);

    /// <summary>Searches the node itself and its parents.</summary>
    public static T? FindInParents<T>(Node? node) where T : class => node?.GetAbove<T>();

    /// <param name="reset">Moves the child to its parent's position and layer.</param>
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
        child.Layer = parent.Layer;
    }

    public static Node NewSceneObject(Node? parent, string name) => new(name, parent);

    public static Node? AddChildByGUI(Node? parent, Node? template)
    {
        var copy = template?.Copy();
        SetParent(parent, copy, reset: true);
        return copy;
    }

    /// <summary>Includes <paramref name="min"/>, but not <paramref name="max"/>.</summary>
    public static int Random(int min, int max) => Rng.Game.Next(min, max);

    public static float Random(float min, float max) => Rng.Game.Next(min, max);

    /// <summary>A number that isn't taken. The range must contain one.</summary>
    public static int RandomId(int min, int max, ICollection<int>? taken)
    {
        int id;
        do
            id = Random(min, max);
        while (taken?.Contains(id) == true);
        return id;
    }

    public static int Int(object value) => Convert.ToInt32(value, CultureInfo.InvariantCulture);

    public static long Long(object value) => Convert.ToInt64(value, CultureInfo.InvariantCulture);

    /// <summary>Rounded to two decimals.</summary>
    public static float Float(object value) => (float)Math.Round(Convert.ToSingle(value, CultureInfo.InvariantCulture), 2);

    /// <summary>Logs a text with placeholders such as {0}.</summary>
    public static void LogForMat(string format, params object?[] texts) => CLog.DefaultLog(string.Format(CultureInfo.InvariantCulture, format, texts));

    /// <summary>"7" for "item_12_7".</summary>
    public static string Uid(string name) => name[(name.LastIndexOf('_') + 1)..];
}
