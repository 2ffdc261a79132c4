namespace Engine;

/// <summary>A key that clicks its object, as long as the pointer could, too. Of several the uppermost answers.</summary>
public sealed class Shortcut(Key key) : Component
{
    public Key Key => key;

    protected override void OnEnabled() => World.Interface.Pointer.Add(this);

    protected override void OnDisabled() => World.Interface.Pointer.Remove(this);
}
