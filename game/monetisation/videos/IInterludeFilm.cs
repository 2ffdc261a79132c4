namespace GameCore.Gameplay.Advertisement;

/// <summary>A page of an interlude on which that happens what the player asked for.</summary>
public interface IInterludeFilm
{
    SceneObject Page { get; }

    /// <summary>False if it has nothing to show for this place; the usual pages come then.</summary>
    bool Begin(string placement);
}
