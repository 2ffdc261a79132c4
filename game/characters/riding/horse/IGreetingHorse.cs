namespace GameCore.Gameplay.AI;

/// <summary>A horse that can say hello to the player.</summary>
public interface IGreetingHorse
{
    SceneObject Transform { get; }

    bool IsGreeting { get; }

    /// <summary>Goes to the player to say hello, and tells when its nose has reached him.</summary>
    void Greet(Action onTouched);
}
