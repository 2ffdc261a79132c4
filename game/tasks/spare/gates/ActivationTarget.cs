namespace GameCore.Gameplay.Tasks;

/// <summary>An object that is switched on when something is so, or when it is not.</summary>
internal sealed record ActivationTarget(SceneObject Target, bool Invert = false)
{
    /// <summary>Without targets it is the owner that is switched.</summary>
    public static void Apply(IReadOnlyList<ActivationTarget> targets, SceneObject owner, bool value)
    {
        foreach (var one in targets) one.Target.Active = value != one.Invert;
        if (targets.Count == 0) owner.Active = value;
    }
}
