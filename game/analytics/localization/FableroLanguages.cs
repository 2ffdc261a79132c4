namespace FableroSpace;

/// <summary>The languages for which there may be texts, under the numbers by which systems know them.</summary>
public enum FableroLanguages
{
    Arabic = 1,
    Chinese = 6,
    English = 10,
    French = 14,
    German = 15,
    Italian = 21,
    Japanese = 22,
    Korean = 23,
    Portuguese = 28,
    Russian = 30,
    Spanish = 34,
    Turkish = 37,
    ChineseSimplified = 40,
    ChineseTraditional = 41,
    Hindi = 43,
}
