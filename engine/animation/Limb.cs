namespace Engine;

/// <summary>What can reach for something.</summary>
public enum Limb { LeftFoot, RightFoot, LeftHand, RightHand }
