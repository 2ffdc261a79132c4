/*
 * Holds the fixed list of tips about foals, feeding and traits.
 */
namespace Content.Horses;

/// <summary>What old hands tell about foals.</summary>
public static class HorseTips
{
    /// <summary>
    /// These are only words, and nothing ties them to the rules they tell of: whoever changes
    /// breeding or feeding has to check them by hand.
    /// </summary>
    public static readonly TipsData All = new([
        "A foal has its mother's coat or its father's. Its markings are its own.",
        "Rare parents have rare foals, more often than not.",
        "A foal that is rarer than its parents starts with fewer stars.",
        "Feeding raises a horse's level, and a higher level earns more.",
        "In the stables horses are fed, petted and brushed. A meal helps most.",
        "Horns and wings run in the family.",
        "Traits come with rare foals and stay with them for life.",
        "The horse that you ride may have a foal, too.",
        "Foals take after their parents. Mostly.",
    ]);
}
