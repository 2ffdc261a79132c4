namespace GameCore.UISystem.Animations;

public interface IAnimationInstaller
{
    /// <summary>A new one each time, since every element moves on its own.</summary>
    IAnimationPlayer GetAnimationPlayer();
}
