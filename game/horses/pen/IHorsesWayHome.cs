namespace GameCore.Gameplay.Breeding;

/// <summary>Horses that are done in the pen go home by it.</summary>
public interface IHorsesWayHome
{
    /// <param name="horse">Who goes.</param>
    /// <param name="from">What showed it so far.</param>
    void Send(HorseSaveData horse, SceneObject from);
}
