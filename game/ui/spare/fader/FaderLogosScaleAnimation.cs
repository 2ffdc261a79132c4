/*
 * Scales pictures up or down, each starting a little after the one before. The order is that of
 * Items, which Set shuffles in place, so Move follows the order that the last Set left.
 */
namespace Kestrum.SceneFader;

/// <summary>Pictures that pop up one after the other, each time in another order.</summary>
public sealed class FaderLogosScaleAnimation : MovingFaderAnimation
{
    public required SceneObject[] Items { get; init; }
    public float ItemAppearTime { get; init; } = 1;
    public float ItemHideTime { get; init; } = 1;
    public float ItemAnimationDelay { get; init; } = 0.1f;
    public Easing ItemAnimationEase { get; init; } = Ease.InOutCubic;

    protected override void Move(Sequence movement, bool isShown)
    {
        // With a delay of 0.1 the first picture starts at 0.1 seconds and the third at 0.3; they
        // overlap when their own time is longer than the delay.
        for (var i = 0; i < Items.Length; i++)
            movement.Insert((i + 1) * ItemAnimationDelay, Items[i].ScaleTo(isShown ? 1 : 0, isShown ? ItemAppearTime : ItemHideTime).With(ItemAnimationEase));
    }

    protected override void Set(bool isShown)
    {
        Items.Shuffle(World.LookChance);
        foreach (var item in Items) item.LocalScale = new(isShown ? 1 : 0);
    }
}
