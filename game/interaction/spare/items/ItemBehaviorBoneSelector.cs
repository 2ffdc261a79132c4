namespace GameModules.InteractableSystem.Stacking;

/// <summary>The parts of an item, and how each of them comes or goes.</summary>
internal sealed class ItemBehaviorBoneSelector<T>(params IReadOnlyList<BoneAnimationPreset<T>> presets)
{
    public BoneAnimationPreset<T> GetAnimationPreset(string bone)
    {
        foreach (var preset in presets)
            if (preset.Bone == bone) return preset;
        throw new ArgumentException($"Nothing tells how {bone} comes and goes.");
    }

    public BoneAnimationPreset<T> GetRandomAnimationPreset(Random chance) => presets[chance.Next(presets.Count)];
}
