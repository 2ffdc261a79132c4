namespace GameCore.Gameplay;

/// <summary>The rider comes to see his horses; no guests do.</summary>
public sealed class StablesBootstrapper : Bootstrapper
{
    protected override void InitializeScene()
    {
        Object.Get<StablesHorseSpotManager>().Initialize();
        Object.Get<HorseIncomeCalculator>().Initialize();
    }
}
