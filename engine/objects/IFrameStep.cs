namespace Engine;

/// <summary>Work of a component in every frame, with the scaled seconds since the last one.</summary>
public interface IFrameStep
{
    void FrameStep(float seconds);
}
