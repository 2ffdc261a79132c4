namespace Engine;

/// <summary>Each texture of the world has a unit of its own, named like its sampler. The first one is left to everybody else.</summary>
internal enum Unit { free, shadowMap, heights, ground, paving, detail, sleep, lamps, bones, materials, coats, instances, firsts, depths }
