namespace GameCore.Gameplay.Breeding;

/// <summary>Whoever has stepped up to a foal to say hello. It may be broken off at any moment.</summary>
public interface IFoalFriend
{
    SceneObject Body { get; }

    /// <summary>Leaves the pen and the sight of it with his horse, since others are about to stand there.</summary>
    void StepOut();

    /// <summary>Puts everything away, comes beside it and kneels down. Ends when it is being stroked.</summary>
    Routine Greet(SceneObject foal);

    /// <summary>Gets up and makes room, because it grows.</summary>
    void StandBack();

    /// <summary>The grown horse says hello as well.</summary>
    void Rejoice();

    /// <summary>Goes on as before.</summary>
    void Leave();
}
