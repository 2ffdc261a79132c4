/*
 * Holds the accessories of a look and converts them between live references and saved properties.
 * Overloads for whole definitions or saves clear the target first, while those for bare lists only
 * append, which lets FoalLook gather both parents in one list.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseAccessoryDefinition
{
    public List<HorseAccessoryReference> AccessoryReferences { get; init; } = [];

    public static void Transfer(HorseAccessorySaveData from, HorseAccessoryDefinition to, HorseAccessoryPool pool)
    {
        // Source and target must not share a list, or it would be emptied before it is read.
        to.AccessoryReferences.Clear();
        Transfer(from.Accessories, to.AccessoryReferences, pool);
    }

    public static void Transfer(HorseAccessoryDefinition from, HorseAccessorySaveData to)
    {
        to.Accessories.Clear();
        Transfer(from.AccessoryReferences, to.Accessories);
    }

    public static void Transfer(HorseAccessorySaveData from, HorseAccessorySaveData to)
    {
        to.Accessories.Clear();
        foreach (var stored in from.Accessories)
        {
            // The target gets property objects of its own, not those of the source.
            var copy = new HorseAccessoryProperty();
            copy.Set(stored);
            to.Accessories.Add(copy);
        }
    }

    public static void Transfer(HorseAccessoryDefinition from, HorseAccessoryDefinition to)
    {
        to.AccessoryReferences.Clear();
        // The references are shared, which their init-only values allow.
        to.AccessoryReferences.AddRange(from.AccessoryReferences);
    }

    /// <summary>Adds to what the target holds.</summary>
    public static void Transfer(IEnumerable<HorseAccessoryProperty> from, List<HorseAccessoryReference> to, HorseAccessoryPool pool)
    {
        // An entry is added even if its asset comes out null; SetAccessories skips those.
        foreach (var stored in from) to.Add(HorseAccessoryReference.CreateFromProperty(stored, pool));
    }

    /// <summary>Adds to what the target holds.</summary>
    public static void Transfer(IEnumerable<HorseAccessoryReference> from, List<HorseAccessoryProperty> to)
    {
        foreach (var reference in from)
        {
            var stored = new HorseAccessoryProperty();
            stored.Set(reference);
            to.Add(stored);
        }
    }
}
