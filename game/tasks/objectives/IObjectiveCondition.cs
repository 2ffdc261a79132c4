namespace GameCore.Gameplay.Tasks;

/// <summary>Another way for a mission to be done.</summary>
public interface IObjectiveCondition
{
    void Initialize(World world);

    bool IsPassed();
}
