namespace GameCore.UI;

public class ListLayoutElement : Component, IListLayoutElement
{
    public float ShowDuration { get; init; } = 0.3f;
    public float HideDuration { get; init; } = 0.2f;
    public float ScaleBounceFactor { get; init; } = 1.1f;
    public float ScaleInDuration { get; init; } = 0.15f;

    public Rectangle RectTransform => Object.Rectangle;

    public virtual Tween Show()
    {
        Object.Active = true;
        Object.StopTweens();
        return Object.ScaleTo(1, ShowDuration).From(Vector3.Zero);
    }

    public virtual void ShowImmediately() => Object.Active = true;

    public virtual Tween? Hide()
    {
        Object.StopTweens();
        return Object.ScaleTo(0, HideDuration).OnComplete(() => Object.Active = false);
    }

    public virtual void HideImmediately() => Object.Active = false;

    public Tween ScaleIn() => Scale(ScaleBounceFactor);

    public Tween ScaleOut() => Scale(1);

    private Tween Scale(float to)
    {
        Object.StopTweens();
        return Object.ScaleTo(to, ScaleInDuration);
    }
}
