namespace Kestrum.SceneFader;

/// <summary>The base of loading screens that consist of moving parts. Their own movement runs beside the fade that all screens have.</summary>
public abstract class MovingFaderAnimation : BaseSceneFaderAnimation
{
    private Tween _movement;

    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        Start(isShown: true);
    }

    protected override void PlayHideAnimation()
    {
        base.PlayHideAnimation();
        Start(isShown: false);
    }

    protected override void PlayShowImmediately()
    {
        base.PlayShowImmediately();
        SetAtOnce(isShown: true);
    }

    protected override void PlayHideImmediately()
    {
        base.PlayHideImmediately();
        SetAtOnce(isShown: false);
    }

    /// <summary>Moves the parts to how they stand when the screen is shown, or gone.</summary>
    protected abstract void Move(Sequence movement, bool isShown);

    protected abstract void Set(bool isShown);

    protected void SetAtOnce(bool isShown)
    {
        _movement.Stop();
        Set(isShown);
    }

    private void Start(bool isShown)
    {
        _movement.Stop();
        var movement = World.Tweens.Sequence();
        Move(movement, isShown);
        _movement = movement.Tween.InRealTime().TiedTo(Object);
    }
}
