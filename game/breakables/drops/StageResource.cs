/*
 * Pairs a currency with the number and worth of its pieces.
 */
namespace GameModules.BreakableSystem;

public sealed record StageResource(CurrencyData Currency, ItemsCapacity ResourceCapacity);
