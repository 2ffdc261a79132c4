/*
 * Decides whether PlaceActiveBySave needs one built place or all of them.
 */
namespace GameCore.Gameplay.Tasks;

public enum ActivationMode { AnyPlaced = 0, AllPlaced = 1 }
