namespace Content.Places;

/// <summary>A part of a place that is there from one of its levels on.</summary>
internal sealed class FromLevel(int level) : Component, IUpgradableObject
{
    public static SceneObject Add(SceneObject place, string name, int level, Vector3 at) => place.AddChild(name, at).Off().With(new FromLevel(level));

    public void RestoreUpgrade(int reached) => Upgrade(reached);

    public void Upgrade(int reached) => Object.Active = reached >= level;
}
