namespace GameCore.Gameplay.Advertisement;

/// <summary>Asks for the offer of the pony, from wherever the rider is.</summary>
internal readonly record struct ShowPonyOfferMessage;
