namespace GameCore.Gameplay.Audio;

/// <summary>What buttons sound like, and switches that are turned on and off.</summary>
public sealed record ClickSounds(AudioData Click, AudioData On, AudioData Off);
