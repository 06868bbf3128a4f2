using System.Globalization;
using System.Text.Json;
using Diorama;

namespace Ternalis.Desktop;

/// <summary>Translates errors at the start. The engine isn't running yet, so the table of texts is read directly.</summary>
/// <param name="culture">The system's culture, since the game soon sets another one.</param>
internal sealed class StartTexts(CultureInfo culture)
{
    private const string Table = "content/data/config/gflanguageconfig.json";

    private string Column => culture.TwoLetterISOLanguageName switch
    {
        "zh" => culture.Name is "zh-TW" or "zh-HK" or "zh-MO" || culture.Name.StartsWith("zh-Hant", StringComparison.Ordinal) ? "ZH_TW" : "ZH_CN",
        "ja" => "JA",
        "ko" => "KO",
        "ru" => "RU",
        "es" => "SP",
        "fr" => "Fr",
        "pt" => "Po",
        "de" => "Ge",
        "it" => "It",
        "ms" => "Ma",
        "id" => "In",
        "th" => "Th",
        "vi" => "Vi",
        "pl" => "PL",
        "tr" => "Tr",
        "sv" => "Sv",
        "ro" => "Ro",
        "nl" => "Ni",
        _ => "EN",
    };

    /// <summary>Null if the table can't be read.</summary>
    public string? Find(StartProblem problem)
    {
        try
        {
            using var table = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, Table)));
            return table.RootElement.EnumerateArray().First(row => row.GetProperty("id").ValueEquals($"Start.{problem}")).GetProperty(Column).GetString();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException or KeyNotFoundException)
        {
            return null;
        }
    }
}
