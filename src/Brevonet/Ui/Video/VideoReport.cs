/*
 * Carries the names under which a button's steps are reported.
 */
namespace Brevonet;

public readonly record struct VideoReport(string Label, string Param1 = "", string Param2 = "");
