namespace GameModules.Services.CameraService;

/// <summary>Faces the player at all times.</summary>
public sealed class LookToCamera : Component, ISightStep
{
    void ILateStep.LateStep(float seconds)
    {
        if (World.Views.Camera is { } camera) Object.Rotation = camera.Object.Rotation;
    }
}
