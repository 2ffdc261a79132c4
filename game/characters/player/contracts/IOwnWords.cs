namespace GameCore.Gameplay;

/// <summary>What the rider says himself, over his head.</summary>
public interface IOwnWords
{
    /// <summary>He says nothing that anybody has to read, and counts nothing that he has earned.</summary>
    bool IsSilent { get; }
}
