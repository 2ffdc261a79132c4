/*
 * Chooses what a shake moves.
 */
namespace GameCore.Feel;

internal enum ShakeType { Scale, Rotation, Position }
