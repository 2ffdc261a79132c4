namespace GameModules.Services.CameraService;

/// <summary>Brings the camera rig into a scene.</summary>
public sealed class CameraControllerInstaller(Template rig) : IInstaller
{
    public void Install(Container container) => container.BindCopy<ICameraController>(rig, container.Get<Scene>().Root).AtOnce();
}
