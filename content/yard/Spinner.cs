/// <summary>Turns without end.</summary>
public sealed class Spinner : Component, IFrameStep
{
    public float DegreesASecond { get; init; }

    /// <summary>
    /// Scaled by the frame's time: 90 adds 45 in half a second.
    /// </summary>
    public void FrameStep(float seconds) => Object.Yaw += DegreesASecond * seconds;
}
