namespace Engine;

/// <summary>A key that clicks its object, as long as the pointer could, too. Of several the uppermost answers.</summary>
public sealed class Shortcut(Key key) : Component
{
    public Key Key => key;

    /// <summary>What it clicks in place of its own object, for as long as that is there.</summary>
    public SceneObject? StandsFor { get; set; }

    /// <summary>It begins something new. So it does not hear a key that was meant for what lay over it a moment ago.</summary>
    public bool IsPatient { get; init; }

    /// <summary>In real time.</summary>
    internal double CoveredAt { get; set; } = double.NegativeInfinity;

    internal SceneObject Control => StandsFor.IsAlive() ? StandsFor : Object;

    protected override void OnEnabled() => World.Interface.Pointer.Add(this);

    protected override void OnDisabled() => World.Interface.Pointer.Remove(this);
}
