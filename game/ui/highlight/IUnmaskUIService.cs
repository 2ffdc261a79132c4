namespace Kestrum.Features.Unmask;

/// <summary>Darkens the screen except for one thing. Spawn it, show it, and in the end hide it at once and give it back.</summary>
public interface IUnmaskUIService
{
    UnmaskUI SpawnUnmaskUI(UnmaskSettings settings);

    void DespawnUnmaskUI(UnmaskUI unmaskUI);
}
