namespace GameModules.Services.CameraService;

/// <summary>Faces the player at all times.</summary>
public sealed class LookToCamera : Component, ILateStep
{
    void ILateStep.LateStep(float seconds)
    {
        if (World.Views.Camera is { } camera) Object.Rotation = camera.Object.Rotation;
    }
}
