/*
 * Sends an icon from one place to another, given in the world or on a canvas, and calls
 * onComplete, which may be null, after its arrival.
 */
namespace GameCore.UI;

/// <summary>Lets any icon fly over the screen.</summary>
public interface IUIParticleService : IUIRootElement
{
    void PlayParticle(Vector3 worldPosition, Sprite? icon, Action? onComplete);

    void PlayParticle(Vector3 worldPosition, Vector3 targetWorldPosition, Sprite? icon, Action? onComplete);

    void PlayParticleUI(Vector2 position, Vector2 targetPosition, Sprite? icon, Action? onComplete);

    void PlayParticleUI(Rectangle from, Rectangle to, Sprite? icon, Action? onComplete);
}
