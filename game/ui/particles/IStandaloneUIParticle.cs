namespace GameModules.GameResources.UI;

/// <summary>An icon that flies over the screen.</summary>
public interface IStandaloneUIParticle : IPoolable
{
    SceneObject Object { get; }

    Image Renderer { get; }

    void SetRenderer(Sprite? sprite) => Renderer.Sprite = sprite;

    /// <summary>It appears.</summary>
    void Play();
}
