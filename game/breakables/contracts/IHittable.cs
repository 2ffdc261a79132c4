namespace GameModules.BreakableSystem;

/// <param name="sender">What was hit.</param>
/// <param name="isSuccess">False when the tool was too weak for it.</param>
public delegate void HitEventHandler(IHittable sender, bool isSuccess);

public interface IHittable
{
    event HitEventHandler? OnHit;
}
