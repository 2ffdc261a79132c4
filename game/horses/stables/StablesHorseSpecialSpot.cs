namespace GameCore.Gameplay.Breeding;

/// <summary>Notes in the stable's record that the special box is built, unless its horse has come before.</summary>
internal sealed class StablesHorseSpecialSpot(IStableService stableService)
{
    public void Watch(StableHorseCollectionContainer vipContainer)
    {
        if (vipContainer.IsPlaced) MarkBuilt();
        else vipContainer.OnPlaced += _ => MarkBuilt();
    }

    private void MarkBuilt()
    {
        if (stableService.GetStablesSpotsSaveData().SpecialSpotState == SpecialSpotState.None)
            stableService.SetSpecialStablesSpotsStateSaveData(SpecialSpotState.Build);
    }
}
