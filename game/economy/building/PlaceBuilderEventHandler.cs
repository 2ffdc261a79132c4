/*
 * Signature shared by both placement events; PlaceBuilder passes itself as sender.
 */
namespace GameModules.ResourceSpending;

public delegate void PlaceBuilderEventHandler(object sender, PlaceBuilderEventArgs args);
