namespace GameCore.Gameplay.AI.Navigation;

/// <summary>How somebody comes, as seen from above.</summary>
/// <param name="Object">Who it is.</param>
/// <param name="Nose">What arrives first: his middle, or that of his horse's shoulders.</param>
/// <param name="Way">1 long.</param>
/// <param name="Reach">Metres that he makes before anybody could have stepped aside.</param>
/// <param name="Length">Metres that come behind his nose.</param>
/// <param name="Radius">Half of his width.</param>
public readonly record struct Approach(SceneObject Object, Vector2 Nose, Vector2 Way, float Reach, float Length, float Radius);
