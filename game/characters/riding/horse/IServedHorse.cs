namespace GameCore.Gameplay.AI;

/// <summary>A horse that a place does something for: a guest's, or the player's own.</summary>
public interface IServedHorse : IHorseActor
{
    /// <summary>Makes one of its movements, if it stands.</summary>
    void SetTrigger(Cue movement);

    /// <summary>Gets things to keep on when it leaves, in place of what it wore on the same bones.</summary>
    void Wear(IReadOnlyList<Finery> given);

    /// <summary>Keeps up a pose until it is told otherwise.</summary>
    void SetBool(Cue pose, bool value);
}
