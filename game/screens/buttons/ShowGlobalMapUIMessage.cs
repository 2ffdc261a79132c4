/*
 * Carries no data; its arrival alone is the request.
 */
namespace GameCore.UI;

internal readonly record struct ShowGlobalMapUIMessage;
