namespace Content.Scenes;

/// <summary>A light of its own for a scene. It ends with the scene.</summary>
internal sealed class Daylight(Light light) : Component
{
    private Light? _before;

    protected override void OnCreated()
    {
        _before = World.Views.Light;
        World.Views.Light = light;
    }

    protected override void OnDestroyed() => World.Views.Light = _before!;
}
