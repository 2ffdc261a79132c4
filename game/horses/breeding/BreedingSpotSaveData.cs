/*
 * Stored record of one pen, whose state is not saved separately but read from which of its three
 * horse IDs are null.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.BreedingSpotSaveData")]
public class BreedingSpotSaveData
{
    public string UniqueID = "";
    public string? FirstParentHorseID;
    public string? SecondParentHorseID;

    /// <summary>From its birth until it is taken home.</summary>
    public string? ChildHorseID;

    /// <summary>
    /// A pen with a single parent, or with a foal still in it, is neither free nor breeding.
    /// </summary>
    public bool IsFree => FirstParentHorseID == null && SecondParentHorseID == null && ChildHorseID == null;

    public bool HasParents => FirstParentHorseID != null && SecondParentHorseID != null;

    /// <summary>A foal is on its way.</summary>
    public bool IsBreeding => HasParents && ChildHorseID == null;

    public bool HasParent(string horseID) => horseID == FirstParentHorseID || horseID == SecondParentHorseID;
}
