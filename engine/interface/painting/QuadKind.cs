namespace Engine;

/// <summary>As in canvas.glsl.</summary>
internal enum QuadKind { Panel, Letter, Icon, Picture, Rays, Band }
