namespace GameModules.InteractableSystem.Stacking;

/// <summary>An item with a liquid in it: a bucket, a sack of feed.</summary>
public interface ILiquidItem : IItem, ILiquidHolderOwner;
