namespace Brevonet;

/// <summary>Marks a class that measurements pass over.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class DontProfileAttribute : Attribute;
