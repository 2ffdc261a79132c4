/*
 * Chooses the letter case FableroLocalizationText gives its label; AsIs is the default.
 */
namespace FableroSpace;

internal enum TextTransformation { AsIs, ToLower, ToUpper }
