namespace GameModules.ResourceSpending;

/// <summary>The area's flag was written, perhaps with the same value: ask for it.</summary>
internal readonly record struct UnlockedSpendAreaMessage(string SpendAreaID);
