namespace GameModules.ResourceSpending;

/// <summary>How paying speeds up: the pauses between two chunks shrink while the chunks grow.</summary>
public sealed class CurrencySpendMoveData
{
    /// <summary>Serves amounts above this, up to the one of the next preset.</summary>
    public required PlaceValueNumberInt MinCountToUse { get; init; }

    /// <summary>Seconds: x the shortest, at the end; y the first.</summary>
    public Vector2 MoveOneItemPause { get; init; } = new(0.01f, 0.1f);

    public float MoveOneItemPauseReductionTime { get; init; } = 4;
    public Easing MoveOneItemPauseReductionCurve { get; init; } = Ease.Linear;

    /// <summary>The largest chunk, at the end.</summary>
    public required PlaceValueNumberInt MovePerTickItemMax { get; init; }

    public Easing MovePerTickItemReductionCurve { get; init; } = Ease.Linear;

    /// <summary>The pause after a chunk that was taken at this share of the speeding up.</summary>
    public float PauseAt(float share) =>
        float.Lerp(MoveOneItemPause.Y, MoveOneItemPause.X, MoveOneItemPauseReductionCurve.At(share));

    /// <summary>Never below one, whatever the curve says, so that paying always goes on.</summary>
    public PlaceValueNumberInt ChunkAt(float share) =>
        MathPV.Max(1, MovePerTickItemMax * MovePerTickItemReductionCurve.At(Ease.OutQuad.At(share)));
}
