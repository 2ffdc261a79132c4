namespace FableroSpace;

public enum TextTransformation { AsIs, ToLower, ToUpper }
