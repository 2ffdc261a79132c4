namespace GameCore.UI;

/// <summary>A sleeping land, which wakes up with the missions.</summary>
public interface IAwakening
{
    /// <summary>It is just now turning green and bright around the rider.</summary>
    bool IsInSight { get; }
}
