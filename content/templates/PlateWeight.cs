namespace Content.Templates;

/// <summary>How much a plate in the air matters, from the least on. Those without a weight keep clear of the others by themselves.</summary>
internal enum PlateWeight
{
    None,
    Blow,
    Fee,
    Star,
    Wish,
    Work,
    Machine,
    Price,
}
