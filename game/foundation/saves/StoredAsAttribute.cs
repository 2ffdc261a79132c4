namespace Kestrum.Modules.Saves;

/// <summary>
/// The name that a type bears in a stored record. It is frozen: whoever changes it loses what players have saved, so a class
/// that is renamed or moved keeps its old name here.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Enum, Inherited = false)]
internal sealed class StoredAsAttribute(string name) : Attribute
{
    public string Name => name;
}
