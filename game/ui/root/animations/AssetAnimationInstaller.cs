namespace GameCore.UISystem.Animations;

/// <summary>Authored settings of a way to come or go.</summary>
public abstract class AssetAnimationInstaller : IAnimationInstaller
{
    public abstract IAnimationPlayer GetAnimationPlayer();
}
