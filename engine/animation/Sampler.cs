namespace Engine;

/// <summary>Fills a pose for a moment of a movement.</summary>
public delegate void Sampler(Span<float> pose, float time);
