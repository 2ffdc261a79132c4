namespace GameCore.Gameplay.Tasks;

/// <summary>The ways out of the scene in play.</summary>
internal sealed class Doors(World world)
{
    private readonly List<LoadLevelInteractionBehavior> _all = world.All<LoadLevelInteractionBehavior>();

    /// <summary>The open door to a scene, or else the first open one.</summary>
    public SceneObject? To(string scene)
    {
        LoadLevelInteractionBehavior? first = null;
        foreach (var door in _all)
        {
            if (!door.IsAlive() || !door.IsOpen) continue;
            if (door.LoadScene == scene) return door.Object;
            first ??= door;
        }
        return first?.Object;
    }

    /// <summary>Any way out, for what is there again when one comes back.</summary>
    public SceneObject? Out => To("");
}
