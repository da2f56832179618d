using System.Numerics;

namespace Engine.Backend;

/// <summary>A light as shaders take it: where it stands, or the way towards it, and its colour times its intensity.</summary>
public readonly record struct LightValue(LightKind Kind, Vector3 Place, float Range, Vector3 Color, int Layers);
