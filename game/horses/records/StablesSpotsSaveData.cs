/*
 * Stores the number of boxes, 2 at first, and the special spot's state.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.StablesSpotsSaveData")]
public class StablesSpotsSaveData
{
    public int SpotsMaxCount = 2;
    public SpecialSpotState SpecialSpotState;
}
