namespace GameCore.Gameplay.Advertisement;

/// <summary>What a video is watched for, as its card says it.</summary>
public sealed record VideoReward(Sprite Picture, string Words);
