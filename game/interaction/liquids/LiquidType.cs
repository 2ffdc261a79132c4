namespace GameModules.InteractableSystem.Stacking;

public enum LiquidType
{
    Default = 0,
    Water = 1,
    Hay = 2,

    /// <summary>Begins with the Cyrillic letter Es. Stored names say so, so copy it and never type it.</summary>
    СompoundFeed = 3,
}
