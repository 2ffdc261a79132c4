namespace Content.Places;

/// <summary>Stands in the spray for as long as there are drops in the air, and a little longer.</summary>
internal sealed class Rainbow(View bow, ParticleEmitter shower) : Component, IFrameStep
{
    private const float Size = 0.75f, Brightest = 0.45f;
    private const float Comes = 0.7f, Goes = 1.6f; // seconds

    private float _share;

    /// <summary>How much of it is to be seen at its brightest.</summary>
    public float Strength { get; set; } = 1;

    public void FrameStep(float seconds)
    {
        if (_share == 0 && !shower.IsAlive) return;
        _share = Math.Clamp(_share + (shower.IsAlive ? seconds / Comes : -seconds / Goes), 0, 1);
        bow.Opacity = Strength * Brightest * Smooth.Step(_share);
        bow.Object.Active = _share > 0;
        bow.Object.Rotation = Angles.Turn(0, 90, 0); // broadside to the camera
    }

    protected override void OnCreated()
    {
        var one = Object.AddChild("Bow").Off().With(bow);
        one.LocalScale = new(Size);
    }
}
