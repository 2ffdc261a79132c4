namespace GameCore.Gameplay.AI;

/// <summary>What the player has decided about a famous guest.</summary>
public enum VipRvState { Waiting = 0, RewardGranted = 1, Skipped = 2 }
