namespace GameModules.InteractableSystem;

/// <summary>Something low that nobody has put up to be leapt over. No mission counts it.</summary>
internal sealed class Hurdle(Vector3 landing) : IJumpObstacle
{
    private const float Height = 1.5f, Climb = 0.5f; // metres, and what she needs more for each metre up: a terrace has a rail on its edge
    private const int Stretches = 15;

    public event Action<IJumpObstacle>? OnJump
    {
        add { }
        remove { }
    }

    public string UniqueID => "";

    public Vector3[] GetJumpTrajectory(SceneObject jumpableObject, Vector2 speedRange, float speed, float jumpDistance) =>
        LeapArc.Over(jumpableObject.Position, landing, Height + Climb * MathF.Max(0, landing.Y - jumpableObject.Position.Y), Stretches);

    public void OnJumpHorse() { }
}
