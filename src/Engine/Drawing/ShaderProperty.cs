using System.Numerics;

namespace Engine;

/// <summary>A property as a shader's text declares it.</summary>
internal sealed record ShaderProperty(PropertyId Id, ShaderValueKind Kind, Vector4 Default);
