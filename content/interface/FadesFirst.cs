namespace Content.Interface;

/// <summary>
/// What lies on a card. While that fades it is seen twice, as paint on paint, and a coloured window on it would be the last thing to go: so it fades
/// sooner, and comes a little later.
/// </summary>
internal sealed class FadesFirst : Lens
{
    protected override Sight Look(Sight sight, Rect box) => sight with { Opacity = sight.Opacity * sight.Opacity };
}
