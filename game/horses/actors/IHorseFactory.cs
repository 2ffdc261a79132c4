namespace GameCore.Gameplay.AI;

/// <summary>The one way in which horses come into the world.</summary>
public interface IHorseFactory
{
    /// <summary>Takes a horse from its pool and dresses it. What it does there is up to its owner.</summary>
    IHorseActor CreateHorseActor(Template template, LocationProperty location, HorseVisualStyle look);

    /// <summary>Takes one of the player's own horses from its pool, with all that it has been given to wear.</summary>
    IHorseActor CreateHorseActor(Template template, LocationProperty location, HorseSaveData horse);

    /// <summary>Shows a horse of the player's at its home, as it looks and as far as it has grown.</summary>
    IHorseActor ShowHorse(Template template, HorseSaveData horse, SceneObject home);

    /// <param name="Parent">What the horse hangs below.</param>
    /// <param name="WorldPosition">Where it stands in the world.</param>
    /// <param name="WorldRotation">How it is turned in the world.</param>
    readonly record struct LocationProperty(SceneObject? Parent, Vector3 WorldPosition, Quaternion WorldRotation);
}
