/*
 * Marks any program element; Inherited = false keeps derived classes unmarked.
 */
namespace Brevonet;

[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class DontProfileAttribute : Attribute;
