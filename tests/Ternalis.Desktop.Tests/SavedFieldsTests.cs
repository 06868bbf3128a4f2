/*
 * Compares the fields of the saved records with the list in SavedFields.txt, so that a renamed,
 * removed or retyped field is noticed before it makes players' files unreadable. Records collects
 * the record types by reflection, Add walks through their fields and the types inside them, and
 * Describe writes each type as text. The resulting lines must match the list in both directions.
 */
using System.Reflection;
using Brevonet;
using Testing;
using VyrSDK;

namespace Ternalis.Desktop.Tests;

public sealed class SavedFieldsTests
{
    /// <summary>
    /// Only public instance fields are compared; private fields and properties may change without
    /// this test noticing.
    /// </summary>
    private const BindingFlags Fields = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>
    /// The list may grow, but existing lines must not change: players have files with these names and types, possibly on computers with older
    /// versions. To change a type, add a new field.
    /// </summary>
    [Fact]
    public void Saved_fields_keep_their_names_and_types()
    {
        var listed = File.ReadAllLines(Path.Combine(Repository.Root, "tests/Ternalis.Desktop.Tests/SavedFields.txt"));
        // Ordinal order keeps the suggested lines the same in whatever culture the test runs.
        var found = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var record in Records())
            Add(record, found, []);

        // Checked first, because a changed type gives both a lost and a new line, and the lost one
        // is the serious half. The second check then asks only for additions.
        Assert.True(listed.All(found.Contains), $"These fields must stay as they are:\n{string.Join('\n', listed.Except(found))}");
        Assert.True(found.SetEquals(listed), $"Add these lines to SavedFields.txt:\n{string.Join('\n', found.Except(listed))}");
    }

    private static IEnumerable<Type> Records()
    {
        Type[] all = [.. new[] { typeof(DataManagerPool), typeof(MineGameMain), typeof(DesktopServices) }.SelectMany(static type => type.Assembly.GetTypes())];
        // A model names its record in its base class, as the argument of SavedModel.
        var models = all.Select(static type => type.BaseType);
        // Other records are found through private fields that hold a StoredRecord. Such a record
        // kept in a public field or a local variable would have to be named in the list at the
        // end.
        var files = all.SelectMany(static type => type.GetFields(BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly)).Select(static field => field.FieldType);
        // OfType drops the nulls of types without a base, such as interfaces. Arguments that are
        // still open type parameters are left out below, as they are no records.
        return models.Concat(files).OfType<Type>()
            .Where(static type => type.IsGenericType && type.GetGenericTypeDefinition() is var kind && (kind == typeof(SavedModel<>) || kind == typeof(StoredRecord<>)))
            .Select(static type => type.GetGenericArguments()[0]).Where(static type => !type.IsGenericParameter)
            .Concat([typeof(UserData), typeof(GameDataVersion), typeof(LoginUserData), typeof(CashData), typeof(GlobalCashData), typeof(VyrSDK.Iap.Commodity)]);
    }

    /// <summary>
    /// Arrays and generic types are only unwrapped: a dictionary leads to its key and value types.
    /// Enums and types of the core library end the walk, and "seen" stops types that contain each
    /// other from recursing forever.
    /// </summary>
    private static void Add(Type type, SortedSet<string> lines, HashSet<Type> seen)
    {
        if (type.IsArray)
            Add(type.GetElementType()!, lines, seen);
        else if (type.IsGenericType)
            foreach (var part in type.GetGenericArguments())
                Add(part, lines, seen);
        else if (type.Assembly != typeof(string).Assembly && !type.IsEnum && seen.Add(type))
            foreach (var field in type.GetFields(Fields))
            {
                lines.Add($"{type.Name}.{field.Name}: {Describe(field.FieldType)}");
                Add(field.FieldType, lines, seen);
            }
    }

    /// <summary>
    /// Gives C#-like text without namespaces: a dictionary from strings to integer arrays becomes
    /// "Dictionary&lt;String, Int32[]&gt;". The part of the name after the backtick is the number
    /// of arguments and is cut off.
    /// </summary>
    private static string Describe(Type type) => type.IsArray ? $"{Describe(type.GetElementType()!)}[]"
        : type.IsGenericType ? $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(Describe))}>"
        : type.Name;
}
