/*
 * Decides which target TransferItemObjective creates: TransferItemTaskTarget for Item,
 * TransferLiquidTaskTarget otherwise.
 */
namespace GameCore.Gameplay.Tasks;

public enum TransferItemType { Item = 0, Liquid = 1 }
