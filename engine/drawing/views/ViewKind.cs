namespace Engine;

/// <summary>Which shader a view needs: it stands, follows bones, or wears a material over them as well.</summary>
internal enum ViewKind { Still, Figure, Coated }
