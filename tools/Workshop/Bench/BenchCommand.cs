using System.Globalization;

namespace Workshop.Bench;

/// <summary>Measures the release build and prints one JSON object a line.</summary>
internal static class BenchCommand
{
    public static void Run(string[] args)
    {
        if (args is [StartBench.Argument])
        {
            StartBench.RunInside();
            return;
        }
        if (args is [HomeBench.Argument, var folder, var way])
        {
            HomeBench.RunInside(folder, way);
            return;
        }
        if (args is [LevelBench.Argument])
        {
            LevelBench.RunInside();
            return;
        }
        StartBench.Run();
        HomeBench.Run(args.Contains("--draw"));
        LevelBench.Run();
        HeapBench.Run();
        if (args.Contains("--draw"))
            DrawBench.Run();
    }

    public static void Print(string name, double value) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $$"""{"name": "{{name}}", "value": {{value:0.###}}}"""));

    /// <param name="share">0.5 is the median.</param>
    public static double Percentile(List<double> values, double share) => values.Order().ElementAt((int)((values.Count - 1) * share));
}
