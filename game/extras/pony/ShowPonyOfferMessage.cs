namespace GameCore.Gameplay.Advertisement;

/// <summary>Asks for the offer of the pony, from wherever the rider is.</summary>
public readonly record struct ShowPonyOfferMessage;
