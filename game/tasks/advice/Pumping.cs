namespace GameCore.Gameplay.Tasks;

/// <summary>Working the pump: it begins when a guest finds the trough dry, and ends when that is half full.</summary>
internal sealed class Pumping(ActorInteractablePlace place, WaterPump pump, LiquidHolder trough) : Chore(place)
{
    private const float Enough = 50; // percent

    private bool _isUnderWay;

    public override int Guests => Strokes;

    public override float Seconds => Strokes;

    private int Strokes => (int)(trough.Capacity * Enough / 100 / pump.PerPumpLiters);

    public override SceneObject? GetNextStop()
    {
        if (!trough.Has(pump.PerPumpLiters)) _isUnderWay |= Place.InteractingEntity != null;
        else _isUnderWay &= trough.FillPercent < Enough && pump.HasWork;
        return _isUnderWay && !IsLeftTo<PumpAssistant>() ? pump.InteractableArea.Object : null;
    }
}
