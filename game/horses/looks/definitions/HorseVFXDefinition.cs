/*
 * Converts lists of effects between live references and stored properties. Each transfer empties
 * the target and refills it in the same order, so source and target must be different objects, or
 * the source would be emptied too.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseVFXDefinition
{
    public List<HorseVFXReference> VFXReferences { get; init; } = [];

    public static void Transfer(HorseVFXSaveData from, HorseVFXDefinition to, HorseVFXPool pool)
    {
        to.VFXReferences.Clear();
        // An unknown id still gives an entry, with a null asset but its bone and offsets.
        foreach (var stored in from.VFXs) to.VFXReferences.Add(HorseVFXReference.CreateFromProperty(stored, pool));
    }

    public static void Transfer(HorseVFXDefinition from, HorseVFXSaveData to)
    {
        to.VFXs.Clear();
        foreach (var reference in from.VFXReferences)
        {
            var stored = new HorseVFXProperty();
            stored.Set(reference);
            to.VFXs.Add(stored);
        }
    }

    public static void Transfer(HorseVFXSaveData from, HorseVFXSaveData to)
    {
        to.VFXs.Clear();
        foreach (var stored in from.VFXs)
        {
            // Properties can be changed by Set, so each list gets its own.
            var copy = new HorseVFXProperty();
            copy.Set(stored);
            to.VFXs.Add(copy);
        }
    }

    public static void Transfer(HorseVFXDefinition from, HorseVFXDefinition to)
    {
        to.VFXReferences.Clear();
        // References are immutable records, so both lists can share them.
        to.VFXReferences.AddRange(from.VFXReferences);
    }
}
