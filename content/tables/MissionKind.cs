/*
 * Lists the kinds of task a mission can set; no member has an explicit value, so inserting one
 * renumbers those after it.
 */
namespace Content.Tables;

/// <summary>What a mission asks for.</summary>
public enum MissionKind
{
    BreakItems,
    SpendArea,
    TakeItems,
    BringItems,
    Interact,
    Repair,
    InteractableArea,
    DiscoverZone,
    LoadLevel,
    PurchaseHorse,
    HorseJumpOrder,
    WaterPump,
    BarnWaterPump,
    WaterTheHorse,
    BreedHorse,
    GrowHorse,
    FeedHorse,
    CollectResource,
    ConvertResource,
    TakeUpResource,
    SearchResource,
}
