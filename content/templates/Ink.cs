namespace Content.Templates;

/// <summary>Words that one still reads when the plate below them has turned to glass.</summary>
internal sealed class Ink : Lens
{
    private ShyPlate? _plate;

    protected override Sight Look(Sight sight, Rect box) => sight with { Opacity = sight.Opacity * (_plate ??= Object.FindAbove<ShyPlate>()!).Ink };
}
