namespace GameCore.Gameplay;

/// <summary>Adds weight to the rider's body: he leans into a start and away from a stop, and what he carries sways with him.</summary>
public sealed class PlayerIKController : CharacterIKController
{
    private const float ReturnSeconds = 0.5f;

    private Tween _change;
    private Action<float>? _weigh;

    public float EnabledInertiaWeight { get; init; } = 1;
    public float DisabledInertiaWeight { get; init; } = 0.05f;
    public BodyInertia? Inertia { get; init; }

    public void EnableInertia()
    {
        if (Inertia == null) return;
        Inertia.ResetBodies();
        _change.Stop();
        _change = World.Tweens.Number(Inertia.Weight, EnabledInertiaWeight, ReturnSeconds, _weigh ??= SetInertiaIKWeight).TiedTo(Object);
    }

    public void DisableInertia()
    {
        _change.Stop();
        SetInertiaIKWeight(DisabledInertiaWeight);
    }

    public void SetInertiaIKWeight(float value) => Inertia?.Weight = value;
}
