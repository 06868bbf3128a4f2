using System.Collections;
using System.Reflection;
using Brevonet;
using Testing;

namespace Ternalis.Tests.Player;

/// <summary>What a player has must be there after the next start, and after the next release.</summary>
public sealed class SavedRecordTests
{
    private static readonly IEnumerable<Type> RecordTypes =
        from model in typeof(MineGameMain).Assembly.GetExportedTypes()
        let saved = model.BaseType
        where saved is { IsGenericType: true } && saved.GetGenericTypeDefinition() == typeof(SavedModel<>)
        select saved.GetGenericArguments()[0];

    [Fact]
    public void Every_field_of_every_record_is_read_back()
    {
        using var game = new Game();
        Assert.NotEmpty(RecordTypes);
        Assert.All(RecordTypes, type =>
        {
            var written = Json.Instance.ToJson(Filled(type)!);
            var read = Json.Instance.GetT(type, Json.Instance.ToObject(written));
            Assert.Equal(written, Json.Instance.ToJson(read!));
            Assert.DoesNotContain("null", written);
        });
    }

    /// <summary>
    /// A folder for each form that saves have had. When a change breaks this test, read the old form as well:
    /// players have such files. Add the folder of a new form, and never change an old one.
    /// </summary>
    [Fact]
    public void The_first_save_is_read_for_ever()
    {
        using var game = new Game();
        game.Restart(between: () =>
        {
            var saves = Path.Combine(Repository.Root, "tests/Ternalis.Tests/Player/Saves/first");
            foreach (var file in Directory.GetFiles(saves, "*.txt", SearchOption.AllDirectories))
            {
                var target = game["LocalFile/" + Path.GetRelativePath(saves, file)];
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target, overwrite: true);
            }
        });

        Assert.Equal((27, 1234), (Game.Player.CurLevel, Game.Player.Coins));
        Assert.Equal((7, 5), (Game.Player.GetPropCount(PropType.NOTICE), Game.Player.GetPropCount(PropType.BACK)));
        Assert.Equal(3, Models.Get<ActivityModel>().StarCount);
        Assert.Equal(0.3f, GlobalData.MusicGameVolume);
    }

    /// <summary>A value that differs from what constructors give.</summary>
    private static object? Filled(Type type)
    {
        if (type == typeof(string))
            return "a \"text\"";
        if (type == typeof(bool))
            return true;
        if (type == typeof(DateTime))
            return new DateTime(2031, 2, 3, 4, 5, 6, 789, DateTimeKind.Utc);
        if (type.IsEnum)
            return Enum.GetValues(type).Cast<object>().Last();
        if (type.IsPrimitive)
            return Convert.ChangeType(type == typeof(long) ? 638_712_345_678_901_234 : 1_234_567, type);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 2);
            array.SetValue(Filled(type.GetElementType()!), 0);
            array.SetValue(Filled(type.GetElementType()!), 1);
            return array;
        }

        var result = Activator.CreateInstance(type)!;
        if (result is IDictionary map)
            map.Add(Filled(type.GetGenericArguments()[0])!, Filled(type.GetGenericArguments()[1]));
        else if (result is IList list)
            list.Add(Filled(type.GetGenericArguments()[0]));
        else
            foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
                field.SetValue(result, field.GetValue(result) is bool other ? !other : Filled(field.FieldType));
        return result;
    }
}
