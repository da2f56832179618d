namespace Engine;

/// <summary>The hooks that a component class overrides.</summary>
[Flags]
internal enum Hook : byte
{
    Created = 1,
    Enabled = 2,
    Started = 4,
    PhysicsTick = 8,
    Frame = 16,
    LateFrame = 32,
    Disabled = 64,
    Destroyed = 128,
    Steps = PhysicsTick | Frame | LateFrame,
}
