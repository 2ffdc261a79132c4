namespace Content.Economy;

/// <summary>A key has its moment: the player may read what he is about to do, and then the camera comes to see it. Nothing is stored before that.</summary>
internal abstract class KeyShow : Component, IPrelude
{
    private const float Reading = 1.8f; // seconds

    private Routine _show;

    protected ICameraController Camera { get; private set; } = null!;
    protected SceneObject Rider { get; private set; } = null!;
    protected IPlayer Player { get; private set; } = null!;

    /// <summary>What the key was for goes away with it, and the show has to end all the same.</summary>
    protected SceneObject Stage => World.Scenes.Current!.Root;

    public void Begin(InteractableArea area, Action then)
    {
        if (!_show.IsRunning) _show = World.Routines.Start(ReadAndShow(area, then), Stage);
    }

    protected abstract IEnumerator<Wait> Show(Action then);

    [Inject]
    private void Construct(ICameraController camera, IPlayer player)
    {
        Camera = camera;
        Player = player;
    }

    private IEnumerator<Wait> ReadAndShow(InteractableArea area, Action then)
    {
        for (var time = 0f; time < Reading; time += World.Clock.Delta)
        {
            if (!area.IsEntityInside) yield break;
            yield return Wait.Frame;
        }
        Rider = Player.MoveController.Transform;
        area.HideGraphicsImmediately(); // the key painted there would stick through his horse's legs
        using var steps = Show(then);
        while (steps.MoveNext()) yield return steps.Current;
    }
}
