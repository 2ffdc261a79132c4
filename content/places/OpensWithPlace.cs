namespace Content.Places;

/// <summary>Can be used from the moment on in which its place has reached a level.</summary>
internal sealed class OpensWithPlace(SceneObject opened, int level) : IUpgradableObject
{
    public void RestoreUpgrade(int reached) => Upgrade(reached);

    public void Upgrade(int reached) => opened.Active = reached >= level;
}
