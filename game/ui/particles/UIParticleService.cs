/*
 * Passes each request on to UIParticleAnimator, which takes an icon from its pool and flies it.
 */
namespace GameCore.UI;

public sealed class UIParticleService : UIRootElementMono, IUIParticleService
{
    public required UIParticleAnimator ParticleAnimator { get; init; }

    /// <summary>
    /// Without a target the icon flies to the middle of the animator's holder.
    /// </summary>
    public void PlayParticle(Vector3 worldPosition, Sprite? icon, Action? onComplete) => ParticleAnimator.Play(worldPosition, icon, onComplete);

    public void PlayParticle(Vector3 worldPosition, Vector3 targetWorldPosition, Sprite? icon, Action? onComplete) =>
        ParticleAnimator.Play(worldPosition, targetWorldPosition, icon, onComplete);

    /// <summary>
    /// The two places are measured differently: position is a pixel of the window, targetPosition
    /// is seen from the holder.
    /// </summary>
    public void PlayParticleUI(Vector2 position, Vector2 targetPosition, Sprite? icon, Action? onComplete) =>
        ParticleAnimator.PlayUI(position, targetPosition, icon, onComplete);

    public void PlayParticleUI(Rectangle from, Rectangle to, Sprite? icon, Action? onComplete) => ParticleAnimator.PlayUI(from, to, icon, onComplete);
}
