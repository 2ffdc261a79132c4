namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>
/// What every horse in the game wears and hangs on its bones: coat, saddle, accessories, effects, and whatever a place gives
/// it to carry. All of that goes back to its pool when the horse does.
/// </summary>
public sealed class HorseVisualController : Component, IDisposable
{
    private readonly List<SceneObject> _accessories = [], _particles = [], _attachedObjects = [];
    private IPoolService _poolService = null!;

    /// <summary>Moves the skeleton.</summary>
    public required Animator Root { get; init; }

    public required FigureView Body { get; init; }
    public required FigureView Hair { get; init; }
    public required FigureView Saddle { get; init; }
    public required HorseGrowingController GrowingController { get; init; }
    public ParticleEmitter? DirtyVFX { get; init; }
    public ParticleEmitter? DirtyTrailVFX { get; init; }

    /// <summary>Only guests' horses get any.</summary>
    private HorseMud? Mud => Object.Find<HorseMud>();

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    /// <summary>It is another horse from now on, which has been given nothing yet.</summary>
    public void SetVisualStyle(HorseVisualStyle style)
    {
        DespawnAll(_attachedObjects);
        Root.SetFloat(Cues.Character, style.Character);
        SetBodyMaterial(style.BodyMaterial);
        SetMesh(style.MeshReference);
        SetAccessories(style.AccessoryReferences);
        SetParticles(style.VFXReferences);
    }

    /// <summary>Body and hair are painted in one sheet, so they share the material.</summary>
    public void SetBodyMaterial(Material? material) => Body.Material = Hair.Material = material;

    public void SetMesh(HorseMeshReference reference) => Saddle.Mesh = reference.SaddleAsset?.MeshData;

    public void SetAccessories(IReadOnlyList<HorseAccessoryReference> references)
    {
        DespawnAll(_accessories);
        foreach (var reference in references)
            if (reference.AccessoryAsset != null)
                Attach(reference.AccessoryAsset.AccessoryTemplate, reference.Bone, reference.PositionOffset, reference.RotationOffset, _accessories);
    }

    public void SetParticles(IReadOnlyList<HorseVFXReference> references)
    {
        DespawnAll(_particles);
        foreach (var reference in references)
            if (reference.VFXAsset != null)
                Attach(
                    reference.VFXAsset.VFXTemplate,
                    reference.Bone,
                    reference.PositionOffset,
                    reference.RotationOffset,
                    _particles)?.FindBelow<ParticleEmitter>()?.Play();
    }

    public void SetGrowingStage(GrownStage stage)
    {
        GrowingController.SetGrowingStage(stage);
        Saddle.Enabled = IsOldEnoughForSaddle(stage);
    }

    public void SetGrowingStageImmediately(GrownStage stage)
    {
        GrowingController.SetGrowingStageImmediately(stage);
        Saddle.Enabled = IsOldEnoughForSaddle(stage);
    }

    /// <summary>Hangs something on a bone until the horse leaves, beside what is there.</summary>
    public void AttachObject(Template template, string bone, Vector3 positionOffset, Vector3 rotationOffset) =>
        Attach(template, bone, positionOffset, rotationOffset, _attachedObjects);

    /// <summary>Gives the horse things to wear until it leaves, in place of what it was given for the same bones before.</summary>
    public void Wear(IReadOnlyList<Finery> given)
    {
        for (var i = 0; i < given.Count; i++) TakeOff(given[i].Bone);
        for (var i = 0; i < given.Count; i++)
        {
            var (template, bone, position, rotation) = given[i];
            AttachObject(template, bone, position, rotation);
        }
    }

    public Dictionary<string, SceneObject> GetSkeleton() => GetBones().ToDictionary(bone => bone.Name);

    public List<SceneObject> GetBones()
    {
        List<SceneObject> bones = [];
        foreach (var name in Root.Skeleton.Bones) bones.Add(Root.Bone(name));
        return bones;
    }

    public SceneObject? FindBone(string name) => Root.Skeleton.Bones.Contains(name) ? Root.Bone(name) : null;

    public void SetDirty()
    {
        DirtyVFX?.Play();
        DirtyTrailVFX?.Play();
        Mud?.Splash();
    }

    /// <summary>No new dirt; what is in the air falls down.</summary>
    public void SetClean()
    {
        DirtyVFX?.Stop();
        DirtyTrailVFX?.Stop();
        Mud?.Rinse();
    }

    public void Dispose()
    {
        DespawnAll(_accessories);
        DespawnAll(_particles);
        DespawnAll(_attachedObjects);
    }

    private void TakeOff(string bone)
    {
        for (var i = _attachedObjects.Count - 1; i >= 0; i--)
        {
            var worn = _attachedObjects[i];
            if (worn.Parent?.Name != bone) continue;
            _attachedObjects.RemoveAt(i);
            _poolService.Despawn(worn);
        }
    }

    private static bool IsOldEnoughForSaddle(GrownStage stage) => stage >= GrownStage.Grown;

    private SceneObject? Attach(Template template, string bone, Vector3 position, Vector3 rotation, List<SceneObject> list)
    {
        if (FindBone(bone) is not { } socket)
        {
            World.Log.Error($"{Object.Path} has no bone {bone} for {template}.");
            return null;
        }
        var copy = _poolService.Spawn(template, socket);
        copy.LocalPosition = position;
        copy.LocalRotation = Angles.Turn(rotation);
        copy.LocalScale = Vector3.One;
        list.Add(copy);
        return copy;
    }

    private void DespawnAll(List<SceneObject> copies)
    {
        foreach (var copy in copies)
            if (copy.IsAlive()) _poolService.Despawn(copy);
        copies.Clear();
    }
}
