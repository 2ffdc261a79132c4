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
        [typeof(AdaptivePerformanceSaveData)] = "Kestrum.Modules.AdaptivePerformance.AdaptivePerformanceSaveData",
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
        [typeof(ResourceConverter.SaveData)] = "GameModules.ResourceSpending.ResourceConverter+SaveData",
        [typeof(IncomeSaveData)] = "GameModules.ResourceSpending.IncomeSaveData",
        [typeof(SceneIncomeSaveData)] = "GameModules.ResourceSpending.SceneIncomeSaveData",
        [typeof(BusinessIncomeSaveData)] = "GameModules.ResourceSpending.BusinessIncomeSaveData",
        [typeof(BusinessType)] = "GameModules.ResourceSpending.BusinessType",
        [typeof(SkipRvSaveData)] = "GameCore.Gameplay.Advertisement.SkipRvSaveData",
        [typeof(DailyButtonUsesLimiterSaveData)] = "GameCore.Gameplay.Advertisement.DailyButtonUsesLimiterSaveData",
        [typeof(OfflineIncomeProgressSaveData)] = "GameCore.Gameplay.Currency.OfflineIncomeProgressSaveData",
        [typeof(OfflineIncomeProgressEntry)] = "GameCore.Gameplay.Currency.OfflineIncomeProgressEntry",

        // the rider and helpers
        [typeof(WhereaboutsSaveData)] = "GameCore.Gameplay.SpawnPoints.WhereaboutsSaveData",
        [typeof(AssistantSpawner.SaveData)] = "GameCore.Gameplay.AI.AssistantSpawner+SaveData",
        [typeof(AssistantData.AssistantType)] = "GameCore.Gameplay.AI.AssistantData+AssistantType",

        // horses
        [typeof(HorsePurchaseSpot.SaveData)] = "GameCore.Gameplay.Breeding.HorsePurchaseSpot+SaveData",
        [typeof(HorseFollowSettingSaveData)] = "GameCore.Gameplay.AI.HorseFollowSettingSaveData",
        [typeof(HorseJumpOrderTaskTarget.SaveData)] = "GameCore.Gameplay.Tasks.HorseJumpOrderTaskTarget+SaveData",
        [typeof(HorseType)] = "GameCore.Gameplay.Breeding.Enums.HorseType",
        [typeof(GrownStage)] = "GameCore.Gameplay.Breeding.Enums.GrownStage",
        [typeof(ActivityStatus)] = "GameCore.Gameplay.Breeding.Enums.ActivityStatus",
        [typeof(Rarity)] = "GameCore.Gameplay.Breeding.Enums.Rarity",
        [typeof(StatType)] = "GameCore.Gameplay.Breeding.Enums.StatType",
        [typeof(StatValueType)] = "GameCore.Gameplay.Breeding.Enums.StatValueType",
        [typeof(SpecialSpotState)] = "GameCore.Gameplay.Breeding.Enums.SpecialSpotState",
        [typeof(StableSaveData)] = "GameCore.Gameplay.Breeding.StableSaveData",
        [typeof(StablesSpotsSaveData)] = "GameCore.Gameplay.Breeding.StablesSpotsSaveData",
        [typeof(HorseSaveData)] = "GameCore.Gameplay.Breeding.HorseSaveData",
        [typeof(HorsePersonalSaveData)] = "GameCore.Gameplay.Breeding.HorsePersonalSaveData",
        [typeof(HorseRaritySaveData)] = "GameCore.Gameplay.Breeding.HorseRaritySaveData",
        [typeof(HorseStatSaveData)] = "GameCore.Gameplay.Breeding.HorseStatSaveData",
        [typeof(HorseStat)] = "GameCore.Gameplay.Breeding.HorseStat",
        [typeof(HorseMaterialSaveData)] = "GameCore.Gameplay.Breeding.HorseMaterialSaveData",
        [typeof(HorseMeshSaveData)] = "GameCore.Gameplay.Breeding.HorseMeshSaveData",
        [typeof(HorseAccessorySaveData)] = "GameCore.Gameplay.Breeding.HorseAccessorySaveData",
        [typeof(HorseVFXSaveData)] = "GameCore.Gameplay.Breeding.HorseVFXSaveData",
        [typeof(HorseTimeSaveData)] = "GameCore.Gameplay.Breeding.HorseTimeSaveData",
        [typeof(HorseTextureProperty)] = "GameCore.Gameplay.AI.Visual.Core.HorseTextureProperty",
        [typeof(HorseNoiseTextureProperty)] = "GameCore.Gameplay.AI.Visual.Core.HorseNoiseTextureProperty",
        [typeof(HorseNoiseSubTextureProperty)] = "GameCore.Gameplay.AI.Visual.Core.HorseNoiseSubTextureProperty",
        [typeof(HorseAccessoryProperty)] = "GameCore.Gameplay.AI.Visual.Core.HorseAccessoryProperty",
        [typeof(HorseVFXProperty)] = "GameCore.Gameplay.AI.Visual.Core.HorseVFXProperty",

        // missions
        [typeof(TasksSaveData)] = "GameCore.Gameplay.Tasks.TasksSaveData",
        [typeof(TutorialSaveData)] = "GameCore.Gameplay.Tasks.TutorialSaveData",

        // breakable things
        [typeof(BreakableItem.SaveData)] = "GameModules.BreakableSystem.BreakableItem+SaveData",
        [typeof(BreakableGroup.SaveData)] = "GameModules.BreakableSystem.BreakableGroup+SaveData",
        [typeof(AreaBlocker.SaveData)] = "GameModules.BreakableSystem.AreaBlocker+SaveData",
        [typeof(CleanableObject.SaveData)] = "GameModules.BreakableSystem.CleanableObject+SaveData",
        [typeof(RestoreStateSaveData)] = "GameModules.BreakableSystem.RestoreStateSaveData",
        [typeof(RestoreStatus)] = "GameModules.BreakableSystem.RestoreStatus",

        // settings
        [typeof(MusicSettingSaveData)] = "Kestrum.UI.SettingsUI.MusicSettingSaveData",
        [typeof(SoundSettingSaveData)] = "Kestrum.UI.SettingsUI.SoundSettingSaveData",
        [typeof(HorseFollowSettingSaveData)] = "Kestrum.UI.SettingsUI.HorseFollowSettingSaveData",
    };
}
