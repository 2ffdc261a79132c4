namespace GameCore.Gameplay.Interactable;

/// <summary>Knows an object that is another one for each guest.</summary>
public interface ITransformGetter
{
    SceneObject? GetTransform();
}
