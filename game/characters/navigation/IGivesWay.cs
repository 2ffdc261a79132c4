namespace GameCore.Gameplay.AI.Navigation;

/// <summary>Who may only stand about, and then lets others pass.</summary>
public interface IGivesWay
{
    /// <summary>Somebody comes and finds no way round.</summary>
    void Hear(in Approach comer);
}
