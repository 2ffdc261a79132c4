/*
 * Tells the forms of a Shape apart; a default one is a Box without size.
 */
namespace Engine;

public enum ShapeKind : byte { Box, Cylinder, Sphere }
