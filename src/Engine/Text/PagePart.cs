using System.Numerics;

namespace Engine.Text;

/// <summary>Where a picture stands on a page.</summary>
internal readonly record struct PagePart(Texture Page, Vector2 UvMin, Vector2 UvMax);
