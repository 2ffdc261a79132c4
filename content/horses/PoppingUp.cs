namespace Content.Horses;

/// <summary>Whenever its object is switched on, it waits for its turn and then lets a cloud appear and a figure spring up in it.</summary>
internal sealed class PoppingUp(SceneObject cloud, SceneObject figure, float delay) : Component
{
    private const float Seconds = 0.5f;

    protected override void OnEnabled() => Run(Pop());

    private IEnumerator<Wait> Pop()
    {
        cloud.Active = false;
        yield return Wait.Seconds(delay);
        cloud.Active = true;
        figure.ScaleTo(1, Seconds).From(new Vector3(0.3f)).With(Ease.OutBack);
    }
}
