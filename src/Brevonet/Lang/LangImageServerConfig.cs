/*
 * Holds one row of picture data by language, with empty arrays for languages that weren't given;
 * the properties can be set only while the row is created.
 */
namespace Brevonet;

/// <summary>
/// Record equality compares the arrays by reference, so rows with equal contents can still differ.
/// </summary>
public sealed record LangImageServerConfig
{
    public string id { get; init; } = "";
    public string[] zh_cn { get; init; } = []; // sprite and atlas, like all others
    public string[] zh_tw { get; init; } = [];
    public string[] en { get; init; } = [];
    public string[] ja { get; init; } = [];
    public string[] ko { get; init; } = [];
    public string[] ru { get; init; } = [];
    public string[] sp { get; init; } = [];
    public string[] fr { get; init; } = [];
    public string[] po { get; init; } = [];
    public string[] ge { get; init; } = [];
    public string[] ar { get; init; } = [];
    public string[] It { get; init; } = [];
    public string[] Ma { get; init; } = [];
    public string[] Vi { get; init; } = [];
}
