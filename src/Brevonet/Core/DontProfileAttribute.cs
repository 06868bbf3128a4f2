namespace Brevonet;

/// <summary>Excludes a class from profiling.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class DontProfileAttribute : Attribute;
