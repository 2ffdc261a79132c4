namespace GameCore.Gameplay.Environment;

/// <summary>A plant that sways when somebody brushes through it.</summary>
public sealed class VegetationInteractor : Component, IInteractable
{
    private Quaternion _rest;
    private Tween _simulationTween;

    /// <summary>For whom it sways.</summary>
    public InteractionEntityType InteractionEntityType { get; init; } = InteractionEntityType.All;

    /// <summary>What bends, about its foot.</summary>
    public required SceneObject Plant { get; init; }

    /// <summary>How far its top goes, for each metre of its height.</summary>
    public float SimulationStrength { get; init; } = 0.05f;

    /// <summary>Where it bends to, as seen from its parent.</summary>
    public Vector3 SimulationDirection { get; init; } = Vector3.UnitX;

    public float SimulationTime { get; init; } = 1;
    public Easing SimulationCurve { get; init; }

    public bool IsInteractionEnabled { get; set; } = true;

    public void Interact(IInteractionEntity entity)
    {
        if (!IsInteractionEnabled || !InteractionEntityType.Admits(entity)) return;
        _simulationTween.Finish();
        _simulationTween = World.Tweens.Number(this, static _ => 0, static (plant, strength) => plant.Bend(strength), SimulationStrength, SimulationTime);
        _simulationTween.With(SimulationCurve).OnComplete(this, static plant => plant.Straighten());
    }

    public void StopInteract(IInteractionEntity entity) { }

    protected override void OnCreated() => _rest = Plant.LocalRotation;

    private void Bend(float strength)
    {
        var axis = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, SimulationDirection));
        Plant.LocalRotation = Quaternion.CreateFromAxisAngle(axis, MathF.Atan(strength)) * _rest;
    }

    private void Straighten() => Plant.LocalRotation = _rest;
}
