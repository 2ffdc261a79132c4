/*
 * Sets how long a BaseUI fade takes and its easing.
 */
namespace Kestrum.UI;

public sealed record AnimationSettings
{
    public float Duration { get; init; } = 0.3f;
    public Ease Easing { get; init; } = Ease.Linear;
}
