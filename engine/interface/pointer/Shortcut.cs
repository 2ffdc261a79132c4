namespace Engine;

/// <summary>A key that clicks its object, as long as the pointer could, too. Of several the uppermost answers.</summary>
public sealed class Shortcut(Key key) : Component
{
    public Key Key => key;

    /// <summary>What it clicks in place of its own object, for as long as that is there.</summary>
    public SceneObject? StandsFor { get; set; }

    /// <summary>It begins something new. So it does not hear a key that was meant for what lay over it a moment ago.</summary>
    public bool IsPatient { get; init; }

    /// <summary>For a patient one: a key that was meant for it, and has come just when something covers it, clicks as soon as that has gone.</summary>
    public bool Remembers { get; init; }

    /// <summary>Nobody minds if it answers once too often.</summary>
    public bool IsHarmless { get; set; }

    /// <summary>What lies over it, if anything does.</summary>
    internal Covering Cover { get; } = new();

    internal SceneObject Control => StandsFor.IsAlive() ? StandsFor : Object;

    /// <summary>What a remembered key has asked for is done, or no longer makes sense.</summary>
    public void Forget() => Cover.OwedUntil = double.NegativeInfinity;

    protected override void OnEnabled() => World.Interface.Pointer.Add(this);

    protected override void OnDisabled() => World.Interface.Pointer.Remove(this);
}
