namespace GameCore.Gameplay.Tasks;

/// <summary>Working the pump: it begins when a guest finds the trough dry, and ends when some guests can be washed.</summary>
/// <param name="place">Whose trough it is.</param>
/// <param name="pump">That fills it.</param>
/// <param name="trough">The trough itself.</param>
/// <param name="wishes">The steps in which guests wait for its water.</param>
internal sealed class Pumping(ActorInteractablePlace place, WaterPump pump, LiquidHolder trough, GetLiquidInteractionBehavior[] wishes) : Chore(place)
{
    private const float Enough = 30; // percent: nobody stands at a pump for half a minute while guests wait

    private bool _isUnderWay;

    public override int Guests => Strokes;

    public override float Seconds => Strokes;

    public override bool IsAwaited => Array.Exists(wishes, static wish => wish.IsWaiting);

    private int Strokes => (int)(trough.Capacity * Enough / 100 / pump.PerPumpLiters);

    public override SceneObject? GetNextStop()
    {
        if (!trough.Has(pump.PerPumpLiters)) _isUnderWay |= Place.InteractingEntity != null;
        else _isUnderWay &= trough.FillPercent < Enough && pump.HasWork;
        return _isUnderWay && !Place.IsLeftTo<PumpAssistant>() ? pump.InteractableArea.Object : null;
    }
}
