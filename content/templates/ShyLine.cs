namespace Content.Templates;

/// <summary>The line on the ground fades from a picture in which there is something new to enjoy.</summary>
internal sealed class ShyLine(GroundLine line) : Component, IFrameStep
{
    private const float Fading = 0.3f; // seconds

    void IFrameStep.FrameStep(float seconds)
    {
        var wanted = World.Find<ICameraController>() is { IsAtNews: true } ? 0 : 1;
        line.Color = line.Color.WithOpacity(line.Color.A.Toward(wanted, seconds / Fading));
    }
}
