namespace GameCore.Feel;

public enum ShakeType { Scale, Rotation, Position }
