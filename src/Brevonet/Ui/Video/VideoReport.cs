namespace Brevonet;

/// <summary>An offer's name and parameters in analytics.</summary>
public readonly record struct VideoReport(string Label, string Param1 = "", string Param2 = "");
