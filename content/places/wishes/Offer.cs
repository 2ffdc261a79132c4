namespace Content.Places;

/// <summary>One of the two things that the guests of a place may wish for.</summary>
/// <param name="Site">As whoever brings it sees the place.</param>
/// <param name="Shelf">Where it lies.</param>
/// <param name="Have">What happens as soon as there is some.</param>
internal sealed record Offer(Site Site, ItemHolder Shelf, params InteractionBehaviorBase[] Have);
