namespace GameCore.Gameplay.AI;

/// <summary>A horse that stands where it was put, and grows there.</summary>
public sealed class BreedingHorse : Component, IHorseActor
{
    public SceneObject Transform => Object;

    /// <summary>Whose view it is.</summary>
    public string HorseID { get; set; } = "";

    public HorseVisualController VisualController => field ??= Object.Get<HorseVisualController>();

    public void SetGrowingStage(GrownStage stage) => VisualController.SetGrowingStage(stage);

    public void SetGrowingStageImmediately(GrownStage stage) => VisualController.SetGrowingStageImmediately(stage);

    public void OnSpawn() { }

    public void OnDespawn() => VisualController.Dispose();
}
