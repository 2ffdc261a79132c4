/*
 * Stores whether the player chose the far camera; false, the default, means near.
 */
namespace GameCore.UI;

[StoredAs("GameCore.UI.CameraZoomSaveData")]
public sealed class CameraZoomSaveData : RootSaveData
{
    public bool IsFar { get; set; }
}
