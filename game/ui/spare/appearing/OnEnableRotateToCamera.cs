/*
 * Copies the chosen angles of the camera when enabled or on UpdateView, and does nothing without a
 * camera.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Turns its face to the camera whenever it is switched on.</summary>
internal sealed class OnEnableRotateToCamera : Component
{
    public bool AffectXAxis { get; init; } = true;
    public bool AffectYAxis { get; init; } = true;
    public bool AffectZAxis { get; init; } = true;

    public void UpdateView()
    {
        if (World.Views.Camera is not { } camera) return;
        var own = Angles.Of(Object.Rotation);
        var its = Angles.Of(camera.Object.Rotation);
        // The half turn makes it look back at the camera: a camera at Y 30 gives 210.
        Object.Rotation = Angles.Turn(AffectXAxis ? its.X : own.X, AffectYAxis ? its.Y + 180 : own.Y, AffectZAxis ? its.Z : own.Z);
    }

    protected override void OnEnabled() => UpdateView();
}
