namespace Brevonet;

/// <summary>How an offer is called in reports.</summary>
public readonly record struct VideoReport(string Label, string Param1 = "", string Param2 = "");
