/*
 * Chooses the payment button for a card type; whatever is neither Epic nor Rare gets the Get
 * button.
 */
namespace GameCore.Gameplay.Breeding;

internal static class HorseUICardTypeButtonTypeAdapter
{
    public static ButtonType ToButtonType(this HorseUICardType type) => type switch
    {
        HorseUICardType.Epic => ButtonType.Gem,
        HorseUICardType.Rare => ButtonType.RV,
        _ => ButtonType.Get,
    };
}
