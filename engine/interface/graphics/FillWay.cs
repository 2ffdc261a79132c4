namespace Engine;

/// <summary>From where an image grows as it fills.</summary>
public enum FillWay { Whole, FromLeft, FromRight, FromBottom, FromTop, Around }
