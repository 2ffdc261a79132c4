namespace Engine;

/// <summary>What follows one run of an effect: nothing, the same again, the way back, or both ways again and again.</summary>
public enum EffectWrap { Once, Loop, PingPongOnce, PingPongLoop }
