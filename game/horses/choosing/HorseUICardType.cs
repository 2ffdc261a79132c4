namespace GameCore.Gameplay.Breeding;

/// <summary>What a horse costs on the selection screen: nothing, a video or gems.</summary>
public enum HorseUICardType { Base, Rare, Epic }
