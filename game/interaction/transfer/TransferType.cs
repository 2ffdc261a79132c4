namespace GameModules.InteractableSystem.Stacking;

/// <summary>As seen by the place: it takes in, or it gives out.</summary>
public enum TransferType { Input = 0, Output = 1 }
