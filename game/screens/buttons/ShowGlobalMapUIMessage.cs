namespace GameCore.UI;

public readonly record struct ShowGlobalMapUIMessage;
