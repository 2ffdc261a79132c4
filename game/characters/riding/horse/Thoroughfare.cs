namespace GameCore.Gameplay.AI;

/// <summary>Marks a narrow spot that everybody has to pass, such as stairs. The rider's horse does not wait there.</summary>
public sealed class Thoroughfare : Component
{
    private const float Near = 8; // metres

    public bool IsNear(Vector3 spot) => Flattening.Flat(Object.Position - spot).Length() < Near;
}
