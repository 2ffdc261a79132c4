namespace Content.Checks;

/// <summary>Paint that tells somebody to come and stand on it swells under him, or he does not know that he stands right.</summary>
internal static class PaintCheck
{
    public static void Look(World world, Faults faults)
    {
        var answering = world.All<InteractableArea>().Select(static area => area.Graphics).ToHashSet();
        foreach (var mark in world.All<GroundMark>())
            if (mark.Sign is not (GroundSign.Around or GroundSign.Shadow) && !answering.Contains(mark.Object))
                faults.Add(mark.Object.Path, "lies still under whoever steps on it: no area has it as its Graphics");
    }
}
