namespace Content.Tables;

/// <summary>What a place is. Each kind has its file in places/kinds, and its line in PlaceBuilders.</summary>
public enum PlaceKind
{
    /// <summary>Its payment only puts up pieces; what they can do comes with them, or with a part of the scene.</summary>
    Building,

    Entrance,
    Exit,
    Till,
    Stand,
    Shop,
    Washroom,

    Source,
    Store,
    HayPress,
    Anvil,
    FruitMill,
    Trash,

    HorseEntrance,
    HorseExit,
    YardGate,
    FoalPen,

    RedCarpet,
    WashingPlace,
    Feeder,
    Trough,
    WaterPump,
    BarnPump,
    ToolBench,

    ShoeingPlace,
    FruitBar,
    HairSalon,
    BowStand,
    WarmPool,
    SunTerrace,
}
