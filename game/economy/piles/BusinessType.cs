/*
 * A stored enum whose one value, None, is also its default.
 */
namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.BusinessType")]
public enum BusinessType { None = 0 }
