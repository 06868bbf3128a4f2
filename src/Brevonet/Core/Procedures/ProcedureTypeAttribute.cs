/*
 * Names a procedure type that ProcedureManager.FindProcedureTypes collects from the game library's
 * exported classes.
 */
namespace Brevonet;

[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ProcedureTypeAttribute(Type procedureType) : Attribute
{
    public Type ProcedureType { get; } = procedureType;
}
