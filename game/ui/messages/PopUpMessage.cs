namespace Kestrum.Modules.PopUpMessages;

/// <summary>Fades in while it rises, stays a moment, and fades out.</summary>
public class PopUpMessage : Component
{
    private Tween _move, _fade;

    public MessageType MessageType { get; init; }
    public float Lifetime { get; init; } = 1;
    public float FadeInTime { get; init; } = 0.25f;
    public float FadeOutTime { get; init; } = 0.5f;
    public Vector3 EndPointOffset { get; init; } = new(0, 300, 0);
    public Ease Easing { get; init; } = Ease.OutCubic;

    /// <param name="position">In pixels of the window, since each screen counts in units of its own.</param>
    public void Show(Vector3 position)
    {
        Object.LocalPosition = new(Object.Parent!.Rectangle.FromWindow(position.AsVector2()), 0);
        Object.Active = true;
        Animate(EndPointOffset, FadeInTime, Lifetime, FadeOutTime);
    }

    public void Show(Vector3 position, Vector2 size)
    {
        (Object.Rectangle.Width, Object.Rectangle.Height) = (size.X, size.Y);
        Show(position);
    }

    protected virtual void Animate(Vector3 offset, float fadeInTime, float lifetime, float fadeOutTime)
    {
        var group = Object.Get<Group>();
        group.Opacity = 0;
        _move = Object.MoveTo(Object.Position + offset, fadeInTime + lifetime + fadeOutTime).InRealTime();
        _fade = World.Tweens.Sequence().Append(group.FadeTo(1, fadeInTime).With(Easing)).Pause(lifetime).Append(group.FadeTo(0, fadeOutTime))
            .Tween.InRealTime().TiedTo(Object).OnStop(FinishMessage);
    }

    private void FinishMessage()
    {
        _move.Stop();
        Object.Active = false;
    }
}
