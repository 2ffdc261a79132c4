namespace Kestrum.Modules.Saves;

/// <summary>A thing in a scene that stores a record under an id of its own. The content check sees to it that no two share one.</summary>
public interface IKeepsRecord
{
    string UniqueID { get; }
}
