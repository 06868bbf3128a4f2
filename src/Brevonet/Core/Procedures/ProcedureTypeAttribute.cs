namespace Brevonet;

/// <summary>Assigns a procedure to a class of the game.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ProcedureTypeAttribute(Type procedureType) : Attribute
{
    public Type ProcedureType { get; } = procedureType;
}
