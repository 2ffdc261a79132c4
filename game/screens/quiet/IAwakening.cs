namespace GameCore.UI;

/// <summary>What changes a whole land with the missions: it wakes up, or night falls for a feast.</summary>
public interface IAwakening
{
    /// <summary>That happens just now around the rider.</summary>
    bool IsInSight { get; }
}
