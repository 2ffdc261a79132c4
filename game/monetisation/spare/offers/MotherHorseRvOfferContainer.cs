/*
 * Brings one flag with a request, which AlternativeAnimHandlerStrategy reads to choose the tweens
 * and the free button.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed class MotherHorseRvOfferContainer : ShowRvOfferContainer
{
    public bool UseCustomSequence { get; init; }
}
