/*
 * Lets an offer request carry texts for single popup regions.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed class TextOverrideRvOfferContainer : ShowRvOfferContainer
{
    public List<ZoneTextEntry> ZoneTexts { get; init; } = [];
}
