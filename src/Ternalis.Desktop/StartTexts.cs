using System.Globalization;
using System.Text.Json;
using Brevonet;
using Diorama;
using Ternalis.Desktop.Machine;

namespace Ternalis.Desktop;

/// <summary>Translates errors at the start. The engine isn't running yet, so the table of texts is read directly.</summary>
/// <param name="culture">The system's culture, since the game soon sets another one.</param>
internal sealed class StartTexts(CultureInfo culture)
{
    private const string Table = "content/data/config/gflanguageconfig.json";

    public string? Find(StartProblem problem)
    {
        try
        {
            var rows = RowReader.Read<List<GFLanguageConfig>>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, Table)).AsMemory());
            var language = (culture.IsNeutralCulture ? culture : culture.Parent).Name;
            return rows.Find(row => row.id == $"Start.{problem}")?[StartLanguage.Read(MachineAnswers.CodeOf(language)) ?? ELangType.EN];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }
}
