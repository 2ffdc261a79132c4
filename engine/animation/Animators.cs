namespace Engine;

/// <summary>Steps every figure of a world. None is posed before somebody asks.</summary>
internal sealed class Animators
{
    private readonly StepList<Animator> _all = new();

    public Animators(World world) => world.Frame.On(Phase.Animation, () =>
    {
        for (var i = _all.Begin(); i > 0; i--) _all.Next()?.Step(world.Clock.Delta);
        _all.Finish();
    });

    public void Add(Animator animator) => _all.Add(animator);

    public void Remove(Animator animator) => _all.Remove(animator);
}
