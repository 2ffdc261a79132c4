/*
 * Brings the bound parts of a scene to life in a fixed order and disposes of several of them in
 * Destroy. The task and tutorial runners are optional, and a scene without them passes null and
 * skips their calls.
 */
namespace GameCore.Gameplay;

/// <summary>Starts the gameplay of a scene, one after the other within one call. The rider stands at his spawn point already.</summary>
internal sealed class LevelGameplayInitializer(
    IPlayer player,
    ICameraController cameraController,
    IProgressController progressController,
    IPathRenderer pathRenderer,
    IPointerRenderer pointerRenderer,
    Bootstrapper bootstrapper,
    ITaskRunner? taskRunner = null,
    ITutorialRunner? tutorialRunner = null)
    : ILevelGameplayInitializer
{
    public void Initialize()
    {
        player.Initialize();
        cameraController.Initialize();
        progressController.Initialize();
        taskRunner?.Initialize();
        tutorialRunner?.Initialize();
        pathRenderer.Initialize();
        pointerRenderer.Initialize();
        // Reads the target after the rider's own Initialize, and places the camera before the
        // bootstrapper starts the scene.
        cameraController.SetFollowCameraTargetImmediately(player.CameraTarget);
        bootstrapper.Initialize();
    }

    /// <summary>
    /// Needs Initialize first, since the bootstrapper finds there the breakables that it runs here.
    /// </summary>
    public void OnInitialized() => bootstrapper.OnInitialized();

    public void Destroy()
    {
        progressController.Dispose();
        taskRunner?.Dispose();
        pathRenderer.Dispose();
        pointerRenderer.Dispose();
    }
}
