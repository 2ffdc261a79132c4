namespace Content.Yard;

/// <summary>Drives where the stick points.</summary>
public sealed class Driver : Component, IFrameStep
{
    public float Speed { get; init; } = 4;

    public void FrameStep(float seconds)
    {
        var stick = World.Input.Stick + new Vector2(World.Input.Axis(Key.A, Key.D), World.Input.Axis(Key.S, Key.W));
        var way = new Vector3(stick.X, 0, stick.Y) * Speed;
        Object.Get<CharacterBody>().Move(way * seconds);
        if (way != default) Object.Yaw = Angles.YawOf(way);
    }
}
