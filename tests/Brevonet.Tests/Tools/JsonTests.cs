/*
 * Pins down what Json accepts and what it writes. ToObject reads a text into a tree or a typed
 * object, ToRecord fills a record and lists the paths of values that don't fit, and ToJson turns
 * trees and records back into text. RecordType.Check is tried on types that could not survive that
 * round trip. No test here needs a running game.
 */
namespace Brevonet.Tests.Tools;

public sealed class JsonTests
{
    /// <summary>
    /// A null expectation means that the text is refused: for a leading tab, a bare number or an
    /// unknown word as a member's value. Missing closing brackets are added, while nulls and broken
    /// words inside an array are dropped, so "[1,n}" becomes [1].
    /// </summary>
    [Theory]
    [InlineData("{\"a\":1,\"b\":\"x\",\"c\":true,\"d\":null,\"e\":[1,null,2]}", "{\"a\":1,\"b\":\"x\",\"c\":true,\"d\":null,\"e\":[1,2]}")]
    [InlineData("  \r\n{ \"a\" : 2.50 }", "{\"a\":2.5}")]
    [InlineData("{a:True,b:[1, 2,],}", "{\"a\":true,\"b\":[1,2]}")]
    [InlineData("{\"a\":{\"b\":[{\"c\":-1e3}]}", "{\"a\":{\"b\":[{\"c\":-1000}]}}")]
    [InlineData("{\"a\":[1,n}", "{\"a\":[1]}")]
    [InlineData("{\"\":1,\" b \":2}", "{\"\":1,\" b \":2}")]
    [InlineData("{ \"a\": true }", "{\"a\":true}")]
    [InlineData("{\n\t\"a\": [\n\t\t{\"b\":\t\"x\"\t, \"c\": 1}\n\t]\n}", "{\"a\":[{\"b\":\"x\",\"c\":1}]}")]
    [InlineData("{}", "{}")]
    [InlineData("{\"a\":yes}", null)]
    [InlineData("\t{\"a\":1}", null)]
    [InlineData("12", null)]
    public void Texts_are_read_with_indulgence_and_written_strictly(string text, string? written)
    {
        var node = Json.Instance.ToObject(text);
        Assert.Equal(written, node is null ? null : Json.Instance.ToJson(node));
    }

    [Fact]
    public void A_shorter_array_leaves_nothing_of_the_longer_one()
    {
        var node = Json.Instance.ToObject("{\"a\":[1,2,3]}")!.Get("a")!;
        node.SetValue([JsonData.Number("4")]);
        node.SetValue("name", JsonData.Number("5")); // not an element
        Assert.Equal((1, "[4]"), (node.GetList()!.Count, Json.Instance.ToJson(node)));
    }

    /// <summary>
    /// In the first text \t is a known escape and becomes a tab, but \q is not, so its backslash
    /// stays.
    /// </summary>
    [Theory]
    [InlineData("{\"a\":\"C:\\temp\\quests\"}", "C:\temp\\quests")]
    [InlineData("{\"a\":\"\\u6c49\\\"\\/\"}", "汉\"/")]
    public void Escapes_are_read_and_other_backslashes_stay(string text, string value) =>
        Assert.Equal(value, Json.Instance.ToObject(text)!.Get("a")!.ToString());

    [Fact]
    public void Records_come_back_and_keep_what_the_text_lacks()
    {
        var written = Json.Instance.ToJson(new Record
        {
            Number = -3,
            Share = 0.1f,
            Map = new Dictionary<int, string> { [7] = "seven" },
            Inner = new Record { Names = ["a\nb"] },
        });
        // Integer keys are written without quotes, which the reader accepts. Null fields are
        // written too, and the fields keep their order of declaration.
        Assert.Equal(
            "{\"Number\":-3,\"Share\":0.1,\"Names\":null,\"Map\":{7:\"seven\"},\"Inner\":{\"Number\":5,\"Share\":0,\"Names\":[\"a\\nb\"],\"Map\":null,\"Inner\":null}}",
            written);

        var read = Json.Instance.ToObject<Record>(written)!;
        Assert.Equal("seven", read.Map![7]);
        Assert.Equal(["a\nb"], read.Inner!.Names!);
        // The text lacks Number, so the value from the field's initializer stays.
        Assert.Equal(5, Json.Instance.ToObject<Record>("{\"Share\":1}")!.Number);
        // ToObject throws on a value that doesn't fit, whereas ToRecord notes its path and goes
        // on.
        Assert.Throws<FormatException>(() => Json.Instance.ToObject<Record>("{\"Number\":1.5}"));
    }

    // A newer version of the game may have changed or added a field.
    [Theory]
    [InlineData("{\"Number\":\"7\",\"Share\":1}", "", 7)]
    [InlineData("{\"Number\":2.5,\"Share\":1}", ".Number", 5)]
    [InlineData("{\"Number\":99999999999,\"Share\":1}", ".Number", 5)]
    [InlineData("{\"Number\":[7],\"Share\":1}", ".Number", 5)]
    [InlineData("{\"Share\":1,\"Names\":{\"a\":1},\"Map\":[1]}", ".Names .Map", 5)]
    [InlineData("{\"Share\":1,\"Inner\":{\"Number\":true,\"Map\":{\"x\":\"\",\"7\":\"\"}}}", ".Inner.Number .Inner.Map.x", 5)]
    public void Invalid_values_leave_the_others_intact(string text, string misfits, int number)
    {
        var found = new List<string>();
        var record = Json.Instance.ToRecord<Record>(text, found)!;

        // A path starts at the outermost record and names each level, as in ".Inner.Map.x", where
        // "x" is no integer key. The number in quotes is converted and counts as no misfit;
        // 99999999999 exceeds an int, so Number keeps its 5.
        Assert.Equal(misfits, string.Join(' ', found));
        Assert.Equal((number, 1f), (record.Number, record.Share));
    }

    [Fact]
    public void Members_that_only_a_newer_version_knows_are_written_back()
    {
        // Record has no field for "New" and "Later". Both must be kept with the record they were
        // read into and follow its known fields, or the written text would differ.
        const string Newer = """{"Number":1,"Share":0,"Names":null,"Map":null,"Inner":{"Number":2,"Share":0,"Names":null,"Map":null,"Inner":null,"New":null},"Later":{"a":[1,"b"]}}""";
        var record = Json.Instance.ToRecord<Record>(Newer, [])!;

        Assert.Equal(Newer, Json.Instance.ToJson(record));
        // ToRecord refuses a text that lacks its last brace, although ToObject would close it.
        Assert.Null(Json.Instance.ToRecord<Record>(Newer[..^1], []));
    }

    /// <summary>
    /// A reader that recursed without a limit would exhaust the stack at 300,000 levels, and .NET
    /// then ends the process instead of throwing something a test could catch.
    /// </summary>
    [Theory]
    [InlineData("{\"a\":")]
    [InlineData("[")]
    public void Texts_that_are_nested_too_deeply_are_invalid(string level) =>
        Assert.Null(Json.Instance.ToObject(string.Concat(Enumerable.Repeat(level, 300_000))));

    /// <summary>
    /// The second number lies above 2^53 and would be rounded on a detour through double. The first
    /// has no positive counterpart in a long, so reading the digits first and negating them
    /// afterwards would overflow.
    /// </summary>
    [Theory]
    [InlineData(long.MinValue)]
    [InlineData(638_712_345_678_901_234)]
    public void Long_numbers_lose_no_digit(long number) =>
        Assert.Equal([number], Json.Instance.ToObject<List<long>>(Json.Instance.ToJson(new List<long> { number }))!);

    [Theory]
    [InlineData(typeof(WithSpan), "Value")]
    [InlineData(typeof(WithUnsigned), "Value")]
    [InlineData(typeof(WithNullable), "Value")]
    [InlineData(typeof(WithSet), "Value")]
    [InlineData(typeof(WithDays), "Value")]
    [InlineData(typeof(WithAnything), "Value")]
    [InlineData(typeof(WithProperty), "Lost")]
    public void Records_that_would_not_come_back_are_refused_by_the_name_of_their_field(Type type, string field)
    {
        var error = Assert.Throws<NotSupportedException>(() => RecordType.Check(type));
        Assert.Contains(field, error.Message);
    }

    /// <summary>
    /// Good is a valid field beside the bad one, so the message has to name the right one. For an
    /// unconstrained T, "T?" does not make a value type nullable, which is why WithNullable passes
    /// int? itself.
    /// </summary>
    private class Holding<T>
    {
        public int Good = 1;
        public T? Value = default;
    }

    /// <summary>
    /// The derived types declare nothing themselves, so the check has to look at inherited fields
    /// too.
    /// </summary>
    private sealed class WithSpan : Holding<TimeSpan>;
    private sealed class WithUnsigned : Holding<List<uint>>;
    private sealed class WithNullable : Holding<int?>;
    private sealed class WithSet : Holding<HashSet<int>>;
    private sealed class WithDays : Holding<Dictionary<DateTime, int>>;
    private sealed class WithAnything : Holding<object>;

    private sealed class WithProperty
    {
        public int Good = 1;
        public int Lost { get; set; }
    }

    /// <summary>
    /// Number starts at 5 and not at 0, so a value that was left alone can be told from one that
    /// was reset. Inner allows records within records, and with them paths of several levels.
    /// </summary>
    private sealed class Record
    {
        public int Number = 5;
        public float Share;
        public List<string>? Names;
        public Dictionary<int, string>? Map;
        public Record? Inner;
    }
}
