namespace FableroSpace;

/// <summary>What may be changed about the products of the store, by the names under which they ask for it.</summary>
public sealed class RemoteGameConfig : Dictionary<string, string>;
