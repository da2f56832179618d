namespace Engine;

public enum ParameterKind : byte
{
    Float,
    Int,
    Bool,

    /// <summary>Stays set until a transition uses it up.</summary>
    Trigger,
}
