namespace Brevonet;

/// <summary>Marks a class of the game with the procedure that belongs to it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class ProcedureTypeAttribute(Type procedureType) : Attribute
{
    public Type ProcedureType { get; } = procedureType;
}
