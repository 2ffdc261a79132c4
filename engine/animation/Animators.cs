namespace Engine;

/// <summary>Steps every figure of a world, and then poses those that carry something, so that it hangs where the bone is now.</summary>
internal sealed class Animators
{
    private readonly StepList<Animator> _all = new();

    public Animators(World world) => world.Frame.On(Phase.Animation, () =>
    {
        for (var i = _all.Begin(); i > 0; i--) _all.Next()?.Step(world.Clock.Delta);
        _all.Finish();
        for (var i = _all.Begin(); i > 0; i--) _all.Next()?.SolveIfFollowed();
        _all.Finish();
    });

    public void Add(Animator animator) => _all.Add(animator);

    public void Remove(Animator animator) => _all.Remove(animator);
}
