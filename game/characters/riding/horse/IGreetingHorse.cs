namespace GameCore.Gameplay.AI;

/// <summary>A horse that can say hello to the player.</summary>
public interface IGreetingHorse
{
    SceneObject Transform { get; }

    bool IsGreeting { get; }

    void Greet(HorseHello hello);
}
