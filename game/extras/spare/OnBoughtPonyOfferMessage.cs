namespace GameCore.Gameplay.Advertisement;

/// <summary>The pony's offer has been taken. The game neither tells nor hears it, since he comes with the story.</summary>
internal readonly record struct OnBoughtPonyOfferMessage;
