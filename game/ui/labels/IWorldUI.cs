namespace Kestrum.Features.WorldUI;

/// <summary>Something on the screen that stays over a place of the world.</summary>
public interface IWorldUI
{
    SceneObject Object { get; }

    Rectangle RectTransform => Object.Rectangle;

    void Show(Action? onComplete = null);

    void Hide(Action? onComplete = null);
}
