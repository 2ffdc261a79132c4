using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Guests pay here, as soon as somebody stands behind it.</summary>
public static class Till
{
    private static readonly Vector3 OnCounter = new(0.52f, 1.02f, 0.1f);

    /// <param name="isLast">The guests of all shelves meet here before they leave, so nobody may linger.</param>
    /// <param name="bell">Hops when somebody has been served.</param>
    public static ChainActorInteractablePlace Build(Site site, bool isLast, SceneObject? bell = null) =>
        Service.Build(site, PlaceKind.Till, steps => [Ringing(Service.Serve(steps, site), bell)], waits: !isLast);

    internal static void Build(Site site) =>
        Build(site, isLast: site.Row.LeadsTo is [{ Kind: PlaceKind.Exit }], Machine.Part(site, "till_bell", OnCounter));

    private static InteractionBehaviorBase Ringing(InteractionBehaviorBase serving, SceneObject? bell)
    {
        Tween hop = default;
        serving.OnCompletedInteraction += _ =>
        {
            hop.Finish(); // from rest each time
            hop = bell?.PunchScale(new(0.35f, 0.6f, 0.35f), 0.5f, vibrato: 5) ?? default;
        };
        return serving;
    }
}
