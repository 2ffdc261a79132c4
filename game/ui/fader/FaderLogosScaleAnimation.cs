/*
 * Scales the pictures between 0 and 1, either staggered along Items in Play or at once in Set,
 * which also mixes the array whose order later Plays follow.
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

    protected override void Play(bool isShown)
    {
        for (var i = 0; i < Items.Length; i++)
        {
            Items[i].StopTweens();
            // Adding 1 to i makes the first picture wait too: by default they start after 0.1,
            // 0.2, 0.3 seconds and so on.
            Items[i].ScaleTo(isShown ? 1 : 0, isShown ? ItemAppearTime : ItemHideTime).With(ItemAnimationEase).After((i + 1) * ItemAnimationDelay).InRealTime();
        }
    }

    protected override void Set(bool isShown)
    {
        Items.Shuffle(World.Chance);
        foreach (var item in Items)
        {
            item.StopTweens();
            item.LocalScale = new(isShown ? 1 : 0);
        }
    }
}
