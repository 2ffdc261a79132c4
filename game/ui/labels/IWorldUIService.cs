namespace Kestrum.Features.WorldUI;

public interface IWorldUIService : IUIRootElement
{
    /// <summary>Keeps a copy over a fixed place. Whoever asked shows and hides it.</summary>
    IWorldUI Spawn(Template template, Vector3 worldPosition);

    void Despawn(IWorldUI instance);
}
