/*
 * Carries the place's level at the moment its event is raised.
 */
namespace GameModules.ResourceSpending;

public readonly record struct PlaceBuilderEventArgs(int UpgradeLevel);
