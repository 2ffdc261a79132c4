namespace Kestrum.Modules.Saves;

/// <summary>
/// Everything of the game that may stand in a stored record, with the name it bears there. Names are frozen: whoever changes
/// one loses what players have saved, so a class that is renamed or moved keeps its old name here.
/// </summary>
public static class StoredTypes
{
    public static IReadOnlyDictionary<Type, string> Names { get; } = new Dictionary<Type, string>
    {
        // the ground floor
        [typeof(RootSaveData)] = "Kestrum.Modules.Saves.RootSaveData",
        [typeof(LevelsSaveData)] = "Kestrum.Modules.Levels.LevelsSaveData",
        [typeof(UserTimeTracker.SaveData)] = "Kestrum.Modules.TimersService.UserTimeTracker+SaveData",
        [typeof(SavableTimer.SaveData)] = "Kestrum.Modules.TimersService.SavableTimer+SaveData",
        [typeof(HapticSaveData)] = "Kestrum.Modules.Haptic.HapticSaveData",
        [typeof(SerializableVector2)] = "GameModules.SerializationFeatures.SerializableVector2",
        [typeof(SerializableVector3)] = "GameModules.SerializationFeatures.SerializableVector3",
        [typeof(SerializableColor)] = "GameModules.SerializationFeatures.SerializableColor",

        // money
        [typeof(PlaceValueNumberInt)] = "Core.Income.PlaceValueNumberInt",
        [typeof(CurrencyType)] = "GameModules.GameResources.CurrencyType",
        [typeof(ResourcesSaveData)] = "GameModules.GameResources.ResourcesSaveData",
        [typeof(ResourcePlacement.SaveData)] = "GameModules.GameResources.ResourcePlacement+SaveData",
        [typeof(PlayerLevelSaveData)] = "GameModules.LevelUpService.PlayerLevelSaveData",
        [typeof(SpendAreasSaveData)] = "GameModules.ResourceSpending.SpendAreasSaveData",
        [typeof(SpendAreaSaveData)] = "GameModules.ResourceSpending.SpendAreaSaveData",
        [typeof(PlaceBuilder.SaveData)] = "GameModules.ResourceSpending.PlaceBuilder+SaveData",
        [typeof(IncomeHolder.SaveData)] = "GameModules.ResourceSpending.IncomeHolder+SaveData",
        [typeof(IncomeSaveData)] = "GameModules.ResourceSpending.IncomeSaveData",
        [typeof(SceneIncomeSaveData)] = "GameModules.ResourceSpending.SceneIncomeSaveData",
        [typeof(BusinessIncomeSaveData)] = "GameModules.ResourceSpending.BusinessIncomeSaveData",
        [typeof(BusinessType)] = "GameModules.ResourceSpending.BusinessType",
        [typeof(OfflineIncomeProgressSaveData)] = "GameCore.Gameplay.Currency.OfflineIncomeProgressSaveData",
        [typeof(OfflineIncomeProgressEntry)] = "GameCore.Gameplay.Currency.OfflineIncomeProgressEntry",
    };
}
