using Content.Art;

namespace Content.Horses;

/// <summary>A golden star that turns and bobs over what is worth riding to.</summary>
public sealed class FloatingStar : Component, IFrameStep
{
    private const float DegreesASecond = 90, Rise = 0.12f, RisesASecond = 0.6f;

    private readonly SceneObject _star = new("Star");
    private Studio _studio = null!;

    void IFrameStep.FrameStep(float seconds)
    {
        _star.Yaw += DegreesASecond * seconds;
        _star.LocalPosition = new(0, Rise * MathF.Sin((float)World.Clock.Time * RisesASecond * MathF.Tau), 0);
    }

    protected override void OnCreated()
    {
        _star.Add(new View(_studio.Kit.Pieces["star"]));
        Object.Add(_star);
    }

    [Inject]
    private void Construct(Studio studio) => _studio = studio;
}
