namespace GameModules.LevelUpService;

public interface IStarService
{
    /// <summary>Stores earned stars at once, and lets them fly from their source to the display.</summary>
    void Collect(int amount, SceneObject source);
}
