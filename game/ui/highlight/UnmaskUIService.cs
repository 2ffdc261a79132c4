/*
 * Takes overlays from a pool, adds them to the UI root with their settings for the caller to show,
 * and returns them once closed.
 */
namespace Kestrum.Features.Unmask;

internal sealed class UnmaskUIService(UIRoot uiRoot, IPoolService poolService, UnmaskServiceConfig config) : IUnmaskUIService
{
    public UnmaskUI SpawnUnmaskUI(UnmaskSettings settings)
    {
        var overlay = poolService.Spawn<UnmaskUI>(config.UnmaskUI);
        overlay.Initialize();
        uiRoot.TryAddRootElement(new(overlay) { OnAddedToLayer = overlay.HideImmediately, OnSystemRemoveFromRoot = overlay.RemoveUIFromRoot });
        overlay.Setup(settings);
        return overlay;
    }

    public void DespawnUnmaskUI(UnmaskUI unmaskUI)
    {
        // The object goes back to the pool only after the root has removed it, so it is not reused
        // while still attached.
        if (unmaskUI.IsAlive()) uiRoot.TryCloseRootElement(new(unmaskUI) { OnRemovedFromRoot = () => poolService.Despawn(unmaskUI.Object) });
    }
}
