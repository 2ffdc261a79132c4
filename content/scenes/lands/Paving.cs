namespace Content.Scenes;

/// <summary>Where a land is paved, and with what. Of two pavings the later kind lies on top, and a lawn is cut out of them all.</summary>
internal sealed class Paving(Scenery scene)
{
    public const string Lawn = "lawn";

    private const float Crisp = 0.3f; // metres over which two strokes run into one another

    /// <summary>In the order in which the ground's shader numbers them.</summary>
    public static readonly string[] Kinds = ["flagstones", "cobbles", "bricks", "sandstone", "marble", "mosaic"];

    private readonly Stroke[][] _kinds = [.. Kinds.Select(scene.StrokesOf)];
    private readonly Stroke[] _lawns = scene.StrokesOf(Lawn);

    public bool IsNowhere => _kinds.All(static strokes => strokes.Length == 0);

    /// <summary>Some cells that lie side by side, as <see cref="GroundPlan.Paving"/> wants them.</summary>
    public void Lay(Vector<float> x, float z, Span<Vector4> cells)
    {
        var toPaving = new Vector<float>(Brushwork.Far);
        var toSeam = new Vector<float>(Brushwork.Far);
        var kinds = Vector<float>.Zero;
        for (var kind = 0; kind < _kinds.Length; kind++)
        {
            var toKind = Brushwork.Distance(_kinds[kind], Crisp, x, z);
            var isOnTop = Vector.LessThan(toKind, Vector.Max(toPaving, Vector<float>.Zero));
            kinds = Vector.ConditionalSelect(isOnTop, new Vector<float>(kind), kinds);
            toSeam = Vector.Max(-toKind, Vector.Min(toSeam, toKind));
            toPaving = Vector.Min(toPaving, toKind);
        }
        var toLawn = Brushwork.Distance(_lawns, Crisp, x, z);
        toPaving = Vector.Max(toPaving, -toLawn);
        toSeam = Vector.Min(toSeam, toLawn);
        for (var i = 0; i < cells.Length; i++) cells[i] = new(toPaving[i], toSeam[i], kinds[i], 0);
    }
}
