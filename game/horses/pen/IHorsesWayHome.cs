namespace GameCore.Gameplay.Breeding;

/// <summary>How horses come to the pen, and go home when they are done there.</summary>
public interface IHorsesWayHome
{
    /// <summary>One who is wanted in the pen still has its rider on its back.</summary>
    bool IsAnyoneOnTheWay { get; }

    /// <summary>Whether that horse is still walking to its stand. Only the one on which the player has come walks in before his eyes.</summary>
    bool IsWalkingIn(HorseSaveData horse, SceneObject stand);

    /// <summary>It has been seen to come.</summary>
    bool HasWalkedIn(string horseID);

    /// <param name="horse">Who goes.</param>
    /// <param name="from">What showed it so far.</param>
    void Send(HorseSaveData horse, SceneObject from);

    /// <summary>A horse trots off before the player's eyes.</summary>
    bool IsAnyoneSeenOff { get; }
}
