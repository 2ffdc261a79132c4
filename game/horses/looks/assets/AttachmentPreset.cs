/*
 * Names a bone and the offsets from it, zero unless given.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public readonly record struct AttachmentPreset(string Bone, Vector3 PositionOffset = default, Vector3 RotationOffset = default);
