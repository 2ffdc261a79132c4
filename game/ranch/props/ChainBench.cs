namespace GameCore.Gameplay.Environment;

/// <summary>A hanging bench that swings away from whoever bumps into it.</summary>
public sealed class ChainBench : Component, IInteractable
{
    private const float SameSpot = 0.00001f;

    public required HangingBody Body { get; init; }
    public float Force { get; init; }

    /// <summary>It swings all the same.</summary>
    public bool IsInteractionEnabled { get; set; } = true;

    public void Interact(IInteractionEntity entity)
    {
        var away = Object.Position - entity.Interactor.Object.Position;
        if (away.Length() >= SameSpot) Body.Push(Vector3.Normalize(away) * Force);
    }

    public void StopInteract(IInteractionEntity entity) { }
}
