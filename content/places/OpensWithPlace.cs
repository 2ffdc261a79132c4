namespace Content.Places;

/// <summary>Can be used from the moment on in which its place has been built.</summary>
public sealed class OpensWithPlace(SceneObject opened) : IUpgradableObject
{
    public void RestoreUpgrade(int level) => opened.Active = true;

    public void Upgrade(int level) => opened.Active = true;
}
