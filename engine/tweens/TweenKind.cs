/*
 * Chooses the pool of a run and the first size of its lists.
 */
namespace Engine;

internal enum TweenKind { Plain, Path, Sequence }
